/*
 * Replays a recorded frame on OpenGL ES 2. The points and corners go into two buffers in one
 * upload, then each batch sets its own program, picture, blending, stencil and scissor and makes
 * one draw call. Programs are made on first use and kept, whether the first to ask is a batch or
 * the warm-up that makes one per call. All of it needs the GL context current on the calling
 * thread.
 */
#include "draw/Card.h"

#include <GLES2/gl2.h>

#include <algorithm>
#include <cmath>
#include <cstddef>

#include "base/Log.h"
#include "draw/Pages.h"
#include "draw/Shader.h"

namespace eng {
namespace {

// A failure is only logged, and the shader's name is returned all the same.
unsigned compile(unsigned kind, const char* head, const char* text) {
    unsigned shader = glCreateShader(kind);
    const char* parts[] = {kind == GL_FRAGMENT_SHADER ? Shader::fragmentHead : "", head, text};
    glShaderSource(shader, 3, parts, nullptr);
    glCompileShader(shader);
    int fine = 0;
    glGetShaderiv(shader, GL_COMPILE_STATUS, &fine);
    if (!fine) {
        char why[1024] = {};
        glGetShaderInfoLog(shader, sizeof why, nullptr, why);
        logWarn("a shader does not compile: %s", why);
    }
    return shader;
}

const char* kPlace =
    "attribute vec2 at; attribute vec2 uv; attribute vec4 color; uniform vec4 view;"
    "varying vec2 where; varying lowp vec4 tint;"
    "void main() { where = uv; tint = color; gl_Position = vec4(at * view.xy + view.zw, 0.0, 1.0); }";
const char* kHead = "varying fine vec2 where; varying lowp vec4 tint; uniform sampler2D picture;";
// Indexed by Recording::Pass, so the order must follow that enum. A discarded pixel does not touch
// the stencil either, which lets a picture's alpha shape a mask.
const char* kPaint[Recording::kPasses] = {
    "void main() { gl_FragColor = texture2D(picture, where) * tint; }",
    "void main() { vec4 c = texture2D(picture, where) * tint;"
    "gl_FragColor = vec4(vec3(dot(c.rgb, vec3(0.30, 0.59, 0.11))), c.a); }",
    "uniform float threshold;"
    "void main() { if (texture2D(picture, where).a <= threshold) discard; gl_FragColor = vec4(1.0); }",
    "void main() { gl_FragColor = vec4(1.0); }"};

}  // namespace

void Card::compileNext() {
    const auto* next = std::ranges::find(programs_, 0u, &Program::id);
    if (next == std::end(programs_)) return;
    program(static_cast<Recording::Pass>(next - programs_));
    // The search gives the first empty slot, so if that is the last one, every program exists by
    // now.
    if (next + 1 == std::end(programs_)) glReleaseShaderCompiler();  // megabytes
}

const Card::Program& Card::program(Recording::Pass pass) {
    Program& made = programs_[pass];
    if (made.id) return made;
    made.id = glCreateProgram();
    const unsigned shaders[] = {compile(GL_VERTEX_SHADER, "", kPlace),
                                compile(GL_FRAGMENT_SHADER, kHead, kPaint[pass])};
    for (const unsigned shader : shaders) glAttachShader(made.id, shader);
    const char* names[] = {"at", "uv", "color"};
    // Locations take effect only at linking, so they are bound before it. The numbers 0, 1 and 2
    // are those that submit hands to glVertexAttribPointer.
    for (unsigned i = 0; i < 3; i++) glBindAttribLocation(made.id, i, names[i]);
    glLinkProgram(made.id);
    for (const unsigned shader : shaders) glDetachShader(made.id, shader), glDeleteShader(shader);
    made.view = glGetUniformLocation(made.id, "view");
    // Stays -1 for a program without this uniform, and submit then skips it.
    made.threshold = glGetUniformLocation(made.id, "threshold");
    return made;
}

void Card::submit(const Recording& now) {
    if (now.batches.empty()) return;
    if (!points_) glGenBuffers(1, &points_);
    if (!corners_) glGenBuffers(1, &corners_);
    glBindBuffer(GL_ARRAY_BUFFER, points_);
    glBufferData(GL_ARRAY_BUFFER, static_cast<GLsizeiptr>(now.points.size() * sizeof(Recording::Point)),
                 now.points.data(), GL_STREAM_DRAW);
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, corners_);
    glBufferData(GL_ELEMENT_ARRAY_BUFFER, static_cast<GLsizeiptr>(now.corners.size() * sizeof(uint16_t)),
                 now.corners.data(), GL_STREAM_DRAW);
    auto offset = [](size_t bytes) { return reinterpret_cast<const void*>(bytes); };
    // Corners are 16-bit and ES 2 cannot add a base to them in the draw call, so the pointers move
    // instead: with base 60000, corner 5 reads point 60005.
    auto pointsFrom = [&](size_t base) {
        base *= sizeof(Recording::Point);
        glVertexAttribPointer(0, 2, GL_FLOAT, GL_FALSE, sizeof(Recording::Point),
                              offset(base + offsetof(Recording::Point, at)));
        glVertexAttribPointer(1, 2, GL_FLOAT, GL_FALSE, sizeof(Recording::Point),
                              offset(base + offsetof(Recording::Point, uv)));
        glVertexAttribPointer(2, 4, GL_UNSIGNED_BYTE, GL_TRUE, sizeof(Recording::Point),
                              offset(base + offsetof(Recording::Point, color)));
    };
    for (unsigned i = 0; i < 3; i++) glEnableVertexAttribArray(i);
    pointsFrom(0);
    glDisable(GL_DEPTH_TEST);
    glDisable(GL_CULL_FACE);
    glActiveTexture(GL_TEXTURE0);

    // Indexed by the blend's source and target, so the order must match their values.
    static const GLenum factors[] = {GL_ZERO, GL_ONE, GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA};
    auto toggle = [](GLenum what, bool on) { on ? glEnable(what) : glDisable(what); };
    uint32_t base = 0;
    for (const Recording::Batch& batch : now.batches) {
        if (batch.base != base) pointsFrom(base = batch.base);
        const Program& with = program(batch.pass);
        glUseProgram(with.id);
        // Maps 0..size to -1..1: at width 800, x = 600 becomes 600 * 2 / 800 - 1 = 0.5.
        glUniform4f(with.view, 2 / now.size.width, 2 / now.size.height, -1, -1);
        if (with.threshold >= 0) glUniform1f(with.threshold, batch.threshold);
        glBindTexture(GL_TEXTURE_2D, batch.page->id);

        bool paints = batch.pass == Recording::show || batch.pass == Recording::grey;
        // One and zero simply overwrite, so blending can stay off.
        bool blends = paints && batch.blend != Blend{Blend::one, Blend::zero};
        toggle(GL_BLEND, blends);
        if (blends) glBlendFunc(factors[batch.blend.source], factors[batch.blend.target]);
        glColorMask(paints, paints, paints, paints);

        // The stencil holds how many masks cover a pixel. A mask at level 0 raises its pixels from
        // 0 to 1, contents at level 1 show only where it is 1, and an unmask at level 0 sets
        // whatever is above 0 back to 0.
        toggle(GL_STENCIL_TEST, !paints || batch.level > 0);
        glStencilFunc(batch.pass == Recording::unmask ? GL_LESS : GL_EQUAL, batch.level, 0xff);
        glStencilOp(GL_KEEP, GL_KEEP,
                    batch.pass == Recording::mask     ? GL_INCR
                    : batch.pass == Recording::unmask ? GL_REPLACE
                                                      : GL_KEEP);

        toggle(GL_SCISSOR_TEST, batch.cut);
        if (batch.cut) {
            // A pixel counts when its centre is inside: an edge at 10.5 gives 10, one at 10.6
            // gives 11. Boxes that share an edge thus neither overlap nor leave a gap.
            auto pixel = [](float at, float density) { return static_cast<int>(std::ceil(at * density - 0.5f)); };
            int left = pixel(batch.box.left, now.densityX), right = pixel(batch.box.right, now.densityX);
            int bottom = pixel(batch.box.bottom, now.densityY), top = pixel(batch.box.top, now.densityY);
            // A negative width or height would be a GL error, and nothing would be set.
            glScissor(now.left + left, now.bottom + bottom, std::max(0, right - left), std::max(0, top - bottom));
        }
        glDrawElements(GL_TRIANGLES, static_cast<GLsizei>(batch.count), GL_UNSIGNED_SHORT,
                       offset(batch.from * sizeof(uint16_t)));
    }
    // Colour mask and scissor also limit glClear, so they must not outlast the last batch.
    glColorMask(1, 1, 1, 1);
    glDisable(GL_SCISSOR_TEST);
    glDisable(GL_STENCIL_TEST);
}

}  // namespace eng
