in vec2 corner;
in float fade;

uniform vec4 tint;
uniform float round;

out vec4 result;

void main()
{
    float edge = mix(1.0 - abs(corner.x), 1.0 - length(corner), round);
    float alpha = tint.a * fade * smoothstep(0.0, mix(1.0, 0.6, round), edge) * mix(1.0 - abs(corner.y), 1.0, round);
    result = vec4(tint.rgb, 1.0) * alpha;
}
