#ifdef GL_ES
precision highp float;
#endif

uniform vec4 vs_uniforms_vec4[4];
uniform vec4 posFixup;

attribute vec4 vs_v0; // place, texture point
attribute vec4 vs_v1; // tint
attribute vec4 vs_v2; // add, from 0 to 255

varying vec2 point;
varying vec4 tint, add;

void main()
{
    vec4 place = vec4(vs_v0.xy, 0.0, 1.0);
    gl_Position = vec4(dot(place, vs_uniforms_vec4[0]), dot(place, vs_uniforms_vec4[1]), 0.0, 1.0);
    gl_Position.y *= posFixup.y;
    gl_Position.xy += posFixup.zw;
    point = vs_v0.zw;
    tint = vs_v1;
    add = vs_v2 / 255.0;
}
