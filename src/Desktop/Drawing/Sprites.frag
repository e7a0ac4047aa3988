#ifdef GL_ES
precision mediump float;
#endif

uniform sampler2D ps_s0;

varying vec2 point;
varying vec4 tint, add;

void main()
{
    vec4 pixel = texture2D(ps_s0, point);
    float grey = dot(pixel.rgb, vec3(0.3, 0.59, 0.11));
    pixel.rgb = mix(pixel.rgb, vec3(grey), add.a);
    gl_FragColor = pixel * tint + vec4(pixel.a * add.rgb, 0.0);
}
