/*
 * Takes rows straight out of the bytes of an SQLite file and its write-ahead log, without the
 * library. eachSoundRow loads both files whole, lays the log's frames over the pages and hands
 * pages to readPage, which finds the rows; recordAt gathers a row's bytes, and readRecord splits
 * them into columns and calls back if the sum fits. The views it hands out point into buffers that
 * later pages and long rows overwrite, so they hold only during the callback. logIsDamaged works
 * apart from this and follows the log's own running sum.
 */
#include "store/Remains.h"

#include <algorithm>
#include <bit>
#include <cstring>
#include <vector>

#include "store/Files.h"

namespace eng {
namespace {

using RowCall = std::function<void(std::string_view, const SavedCell&)>;

// A read past the end gives 0, which the callers take as no page, no rows or no commit.
std::uint64_t bigEndian(std::string_view bytes, std::size_t at, std::size_t count) {
    if (at + count > bytes.size()) return 0;
    std::uint64_t number = 0;
    for (std::size_t i = 0; i < count; ++i) number = number << 8 | static_cast<unsigned char>(bytes[at + i]);
    return number;
}

/// SQLite's number of one to nine bytes; `at` moves behind it.
std::uint64_t packed(std::string_view bytes, std::size_t& at) {
    std::uint64_t number = 0;
    for (int i = 0; i < 9 && at < bytes.size(); ++i) {
        const auto byte = static_cast<unsigned char>(bytes[at++]);
        // Eight bytes gave 7 bits each, so the ninth gives all 8 to fill 64. A short case: 81 48
        // is 1 << 7 | 72 = 200.
        if (i == 8) return number << 8 | byte;
        number = number << 7 | (byte & 0x7f);
        if (byte < 0x80) break;
    }
    return number;
}

/// One column of a record; `at` moves behind its value.
SavedCell cell(std::string_view record, std::uint64_t type, std::size_t& at) {
    constexpr std::size_t lengths[] = {0, 1, 2, 3, 4, 6, 8, 8, 0, 0};
    SavedCell value;
    // Types 8 and 9 are the constants 0 and 1 and take no bytes. From 12 on the type holds the
    // length: 23 means (23 - 12) / 2 = 5 bytes.
    const std::uint64_t length = type < 10 ? lengths[type] : (type - 12) / 2;
    if (type == 0 || type == 10 || type == 11 || length > record.size() - std::min(at, record.size())) return value;
    if (type >= 12) {
        value.kind = SavedCell::text;
        value.words = record.substr(at, length);
    } else if (type == 7) {
        value.kind = SavedCell::real;
        value.fraction = std::bit_cast<double>(bigEndian(record, at, 8));
    } else {
        value.kind = SavedCell::whole;
        // The byte ff is shifted up by 56 and back down with its sign, which gives -1. Without
        // bytes the shift would be 64, which C++ leaves undefined, hence the tests for length.
        const int unused = 64 - 8 * static_cast<int>(length);  // the sign stands in the first of its bytes
        const std::uint64_t bits = length > 0 ? bigEndian(record, at, length) << unused : 0;
        value.number = type == 9 ? 1 : length > 0 ? static_cast<std::int64_t>(bits) >> unused : 0;
    }
    at += length;
    return value;
}

void readRecord(std::string_view record, const RowCall& call) {
    std::size_t types = 0;
    std::size_t at = packed(record, types);
    const std::uint64_t keyType = packed(record, types), valueType = packed(record, types),
                        sumType = packed(record, types);
    // Exactly three types must fill the record's header, so rows of another shape drop out here.
    if (types != at) return;
    const SavedCell key = cell(record, keyType, at), value = cell(record, valueType, at),
                    sum = cell(record, sumType, at);
    if (key.kind == SavedCell::text && sum.kind == SavedCell::whole && sum.number == value.sum(key.words))
        call(key.words, value);
}

/// The record that begins there: a long one goes on in other pages.
std::string_view recordAt(std::string_view pages, std::string_view page, std::size_t at, std::string& whole) {
    // With 1024 bytes a page these are 230 and 103. A record of 1200 bytes has rest = 103 + 1097 %
    // 1020 = 180, so 180 stay here and 1020 fill one more page. Below 103 the subtraction wraps,
    // but then the whole length is taken anyway.
    constexpr std::size_t most = (kPageSize - 12) * 64 / 255 - 23, least = (kPageSize - 12) * 32 / 255 - 23;
    const std::uint64_t length = packed(page, at);
    if (length > pages.size()) return {};
    const std::size_t rest = least + (length - least) % (kPageSize - 4);
    const std::size_t here = length <= most ? length : rest <= most ? rest : least;
    if (at + here + (here < length ? 4 : 0) > page.size()) return {};
    if (here == length) return page.substr(at, here);
    whole = page.substr(at, here);
    // Each page adds at least one byte, so even a chain that runs in a circle ends.
    for (std::uint64_t next = bigEndian(page, at + here, 4); whole.size() < length;) {
        if (next < 2 || next * kPageSize > pages.size()) return {};
        const std::string_view more = pages.substr((next - 1) * kPageSize, kPageSize);
        whole += more.substr(4, length - whole.size());
        next = bigEndian(more, 0, 4);
    }
    return whole;
}

/// Rows stand at the leaves and at the forks of the tree.
void readPage(std::string_view pages, std::size_t number, const RowCall& call) {
    const std::string_view page = pages.substr((number - 1) * kPageSize, kPageSize);
    const bool fork = page[0] == 2;
    // A table WITHOUT ROWID lies in index pages: 10 is a leaf, 2 a fork.
    if (!fork && page[0] != 10) return;
    std::string whole;
    // The limit of 256 keeps a damaged count from reading offsets beyond the page.
    const std::size_t rows = std::min<std::size_t>(bigEndian(page, 3, 2), kPageSize / 4);
    for (std::size_t row = 0; row < rows; ++row) {
        // A fork has a longer header, and a child's page number before each row. It is skipped, as
        // the caller goes through the pages by number.
        const std::size_t at = bigEndian(page, (fork ? 12 : 8) + 2 * row, 2) + (fork ? 4 : 0);
        if (at < page.size()) readRecord(recordAt(pages, page, at, whole), call);
    }
}

// The log: a header, then frames of a header and a page each. The last frame of a commit tells the file's new size.
constexpr std::size_t logHeader = 32, frameHeader = 24, frameSize = frameHeader + kPageSize;
std::string logOf(const std::string& path) { return path + "-wal"; }
bool endsCommit(std::string_view log, std::size_t frame) { return bigEndian(log, frame + 4, 4) != 0; }

}  // namespace

// FNV-1a over the key, the kind and the value. Stored sums depend on this order and on the numbers
// of Kind; changing either makes existing rows unsound.
std::uint32_t SavedCell::sum(std::string_view key) const {
    std::uint32_t sum = 2166136261u;
    const auto add = [&sum](std::string_view bytes) {
        for (const char byte : bytes) sum = (sum ^ static_cast<unsigned char>(byte)) * 16777619u;
    };
    add(key);
    add({&reinterpret_cast<const char&>(kind), 1});
    const std::uint64_t bits =
        kind == real ? std::bit_cast<std::uint64_t>(fraction) : static_cast<std::uint64_t>(number);
    if (kind == text)
        add(words);
    else
        for (int shift = 0; shift < 64; shift += 8) sum = (sum ^ (bits >> shift & 0xff)) * 16777619u;
    return sum;
}

void eachSoundRow(const std::string& path, const RowCall& call) {
    std::string pages = Files::readText(path);
    // Page 1 begins with the file's header and holds no saved rows.
    for (std::size_t number = 2; number * kPageSize <= pages.size(); ++number) readPage(pages, number, call);
    const std::string log = Files::readText(logOf(path));
    std::vector<std::size_t> commit;  // its pages, once all of them are there
    for (std::size_t at = logHeader; at + frameSize <= log.size(); at += frameSize) {
        const std::size_t number = bigEndian(log, at, 4);
        // A damaged page number could otherwise make the resize below ask for terabytes.
        if (number == 0 || number > (pages.size() + log.size()) / kPageSize) continue;
        pages.resize(std::max(pages.size(), number * kPageSize));
        pages.replace((number - 1) * kPageSize, kPageSize, log, at + frameHeader, kPageSize);
        commit.push_back(number);
        if (!endsCommit(log, at)) continue;
        // A long row may go on in a page that comes later in the same commit, so reading waits for
        // the last frame.
        for (const std::size_t page : commit) readPage(pages, page, call);
        commit.clear();
    }
}

bool logIsDamaged(const std::string& path) {
    const std::string log = Files::readText(logOf(path));
    if (log.size() < logHeader + frameSize) return false;
    // The last bit of the log's first number tells in which byte order its sums were made.
    const bool littleEndian = (log[3] & 1) == 0;
    std::uint32_t first = 0, second = 0;
    const auto add = [&](std::size_t at, std::size_t count) {
        for (const std::size_t end = at + count; at < end; at += 8) {
            std::uint32_t words[2];
            std::memcpy(words, log.data() + at, 8);
            if (littleEndian != (std::endian::native == std::endian::little))
                for (std::uint32_t& word : words) word = __builtin_bswap32(word);
            // Both sums run on from frame to frame, so a wrong byte also spoils the frames behind
            // it. From zero, the words 1 and 2 give 1 and 3.
            first += words[0] + second;
            second += words[1] + first;
        }
    };
    const auto holds = [&](std::size_t at) {
        return bigEndian(log, at, 4) == first && bigEndian(log, at + 4, 4) == second;
    };
    add(0, 24);
    bool sound = holds(24);
    for (std::size_t at = logHeader; at + frameSize <= log.size(); at += frameSize) {
        // Only the first 8 bytes of a frame's header count, then its page; the rest is the salt,
        // compared with the log's header, and the sum itself.
        add(at, 8);
        add(at + frameHeader, kPageSize);
        sound = sound && holds(at + 16) && log.compare(at + 8, 8, log, 16, 8) == 0;
        // A fault counts only if a commit ends at or behind it. A torn tail without such an end is
        // just a commit that never finished.
        if (!sound && endsCommit(log, at)) return true;
    }
    return false;
}

}  // namespace eng
