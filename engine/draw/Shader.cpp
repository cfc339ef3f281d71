/*
 * Mixes two pictures into a third with a program built from two text files. init only reads the
 * texts; mix has build compile and link them when needed. The program is kept with the count of
 * lost contexts it was made under, so a changed count leads to a new one from the same texts.
 */
#include "draw/Shader.h"

#include <GLES2/gl2.h>

#include "base/Log.h"
#include "draw/RenderTarget.h"
#include "draw/Renderer.h"
#include "store/Files.h"

namespace eng {

bool Shader::init(const std::string& vertexFile, const std::string& fragmentFile) {
    vertex_ = Files::readText(vertexFile);
    fragment_ = Files::readText(fragmentFile);
    if (!vertex_.empty() && !fragment_.empty()) return true;
    logWarn("%s: no such shader", (vertex_.empty() ? vertexFile : fragmentFile).c_str());
    return false;
}

Shader::~Shader() {
    // A program made in a lost context went with it; its number could now belong to something
    // else.
    if (program_ && context_ == Renderer::get().contexts()) glDeleteProgram(program_);
}

bool Shader::build() {
    if (program_ && context_ == Renderer::get().contexts()) return true;
    context_ = Renderer::get().contexts();
    program_ = glCreateProgram();
    for (const auto& [kind, text] : {std::pair{GL_VERTEX_SHADER, &vertex_}, {GL_FRAGMENT_SHADER, &fragment_}}) {
        const unsigned part = glCreateShader(static_cast<GLenum>(kind));
        const char* lines[] = {kind == GL_FRAGMENT_SHADER ? fragmentHead : "", text->c_str()};
        glShaderSource(part, 2, lines, nullptr);
        glCompileShader(part);
        glAttachShader(program_, part);
        glDeleteShader(part);  // when the program goes
    }
    glBindAttribLocation(program_, 0, "a_at");
    glLinkProgram(program_);
    // Compiling is not checked by itself, since a part that failed to compile makes linking fail
    // too.
    int fine = 0;
    glGetProgramiv(program_, GL_LINK_STATUS, &fine);
    if (fine) return true;
    char why[1024] = {};
    glGetProgramInfoLog(program_, sizeof why, nullptr, why);
    logWarn("a shader of the game cannot be built: %s", why);
    return false;
}

void Shader::mix(RenderTarget& first, RenderTarget& second, RenderTarget& to) {
    if (!Renderer::available() || !build()) return;
    to.fill([&] {
        glUseProgram(program_);
        const char* names[] = {"u_texture", "u_texture1"};
        RenderTarget* pictures[] = {&first, &second};
        for (int i = 0; i < 2; ++i) {
            glActiveTexture(static_cast<GLenum>(GL_TEXTURE0 + i));
            glBindTexture(GL_TEXTURE_2D, pictures[i]->glTexture());
            glUniform1i(glGetUniformLocation(program_, names[i]), i);
        }
        glActiveTexture(GL_TEXTURE0);
        const float corners[] = {0, 0, 1, 0, 0, 1, 1, 1};
        // With no buffer bound, the pointer below is an address in memory, so the corners must
        // live until the drawing call.
        glBindBuffer(GL_ARRAY_BUFFER, 0);
        glEnableVertexAttribArray(0);
        glVertexAttribPointer(0, 2, GL_FLOAT, GL_FALSE, 0, corners);
        // Blending, stencil or scissors left on by other drawing would alter or cut the result.
        glDisable(GL_BLEND);
        glDisable(GL_STENCIL_TEST);
        glDisable(GL_SCISSOR_TEST);
        glDrawArrays(GL_TRIANGLE_STRIP, 0, 4);
    });
}

}  // namespace eng
