varying fine vec2 v_at;
uniform sampler2D u_texture;   // the picture
uniform sampler2D u_texture1;  // what was painted

void main() {
    vec4 picture = texture2D(u_texture, v_at);
    vec4 paint = texture2D(u_texture1, v_at);
    // Paint covers the picture and stays within its outline.
    gl_FragColor = picture * (1.0 - paint.a) + paint * picture.a;
}
