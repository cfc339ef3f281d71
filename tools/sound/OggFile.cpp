/*
 * Writes samples as Ogg Vorbis and reads such files back. Writing sends the sound in steps through
 * the encoder: samples become blocks, blocks become packets, and packets fill pages that go to the
 * file as soon as they are complete. The three header packets must go first, and the stream ends
 * with the packet that reaches the sound's length. Both functions throw std::runtime_error when
 * the file fails.
 */
#include "OggFile.h"

#include <vorbis/vorbisenc.h>
#include <vorbis/vorbisfile.h>

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <stdexcept>

#include "Instruments.h"

namespace {
constexpr int Step = 4096;
constexpr float Quality = -0.04f;  // from -0.1 to 1
}  // namespace

void writeOgg(const std::string& path, const Stereo& sound, bool stereo, bool loop) {
    std::filesystem::create_directories(std::filesystem::path(path).parent_path());
    std::ofstream out(path, std::ios::binary);

    // Mono takes the first side alone. The length also comes from it, so in stereo the second must
    // be at least as long.
    const int channels = stereo ? 2 : 1;
    vorbis_info info;
    vorbis_info_init(&info);
    if (vorbis_encode_init_vbr(&info, channels, SampleRate, Quality)) throw std::runtime_error("no encoder");
    vorbis_comment comment;
    vorbis_comment_init(&comment);
    vorbis_dsp_state encoder;
    vorbis_analysis_init(&encoder, &info);
    vorbis_block block;
    vorbis_block_init(&encoder, &block);
    ogg_stream_state stream;
    ogg_stream_init(&stream, 1);  // a fixed number, so that the same notes give the same file

    ogg_page page;
    // The page points into the stream's own memory, so it is written before the next one is asked
    // for.
    auto write = [&] {
        out.write(reinterpret_cast<char*>(page.header), page.header_len);
        out.write(reinterpret_cast<char*>(page.body), page.body_len);
    };
    ogg_packet headers[3];
    vorbis_analysis_headerout(&encoder, &comment, &headers[0], &headers[1], &headers[2]);
    for (ogg_packet& header : headers) ogg_stream_packetin(&stream, &header);
    while (ogg_stream_flush(&stream, &page)) write();

    // A loop goes on with its own beginning, for as long as the encoder looks ahead; its end then fits its start.
    const size_t length = sound[0].size();
    // Ends when the stream has taken the packet marked as last, not when the samples run out. A
    // sound of 5000 samples goes in as two steps, the second filled up with 3192 zeros.
    for (size_t from = 0; !stream.e_o_s;) {
        const size_t count = loop || from < length ? Step : 0;  // 0 tells the encoder that this was the end
        float** buffer = vorbis_analysis_buffer(&encoder, Step);
        for (size_t i = 0; i < count; i++, from++)
            for (int side = 0; side < channels; side++)
                buffer[side][i] = loop || from < length ? sound[side][from % length] : 0;
        vorbis_analysis_wrote(&encoder, int(count));
        while (vorbis_analysis_blockout(&encoder, &block) == 1) {
            vorbis_analysis(&block, nullptr);
            vorbis_bitrate_addblock(&block);
            ogg_packet packet;
            while (!stream.e_o_s && vorbis_bitrate_flushpacket(&encoder, &packet)) {
                // The position of the last packet is cut back to the true length, so that players
                // drop the padding or the repeated beginning. Packets after it are not written.
                if (packet.granulepos >= ogg_int64_t(length)) {
                    packet.granulepos = ogg_int64_t(length);
                    packet.e_o_s = 1;
                }
                ogg_stream_packetin(&stream, &packet);
                while (ogg_stream_pageout(&stream, &page)) write();
            }
        }
    }
    while (ogg_stream_flush(&stream, &page)) write();

    ogg_stream_clear(&stream);
    vorbis_block_clear(&block);
    vorbis_dsp_clear(&encoder);
    vorbis_comment_clear(&comment);
    vorbis_info_clear(&info);
    // Closing flushes what is still buffered, so the check below also catches a full disk, as well
    // as a file that never opened.
    out.close();
    if (!out) throw std::runtime_error(path + ": can't be written");
}

Stereo readOgg(const std::string& path) {
    OggVorbis_File file;
    if (ov_fopen(path.c_str(), &file)) throw std::runtime_error(path + ": can't be read");
    const int channels = ov_info(&file, -1)->channels;
    Stereo sound;
    float** samples = nullptr;
    int part = 0;
    for (long count; (count = ov_read_float(&file, &samples, 4096, &part)) > 0;)
        for (int side : {0, 1}) {
            // A mono file gives its one channel to both sides. The samples belong to the decoder
            // and are copied before the next read.
            const float* from = samples[std::min(side, channels - 1)];
            sound[side].insert(sound[side].end(), from, from + count);
        }
    ov_clear(&file);
    return sound;
}
