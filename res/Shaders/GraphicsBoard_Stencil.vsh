attribute vec2 a_at;
varying highp vec2 v_at;

void main() {
    v_at = a_at;
    gl_Position = vec4(a_at * 2.0 - 1.0, 0.0, 1.0);
}
