in vec2 uv;

uniform sampler2D picture;
uniform sampler2D glow;
uniform vec4 tint; // and exposure
uniform vec4 grade; // contrast, saturation, bloom, vignette

out vec4 result;

void main()
{
    vec4 seen = texture(picture, uv);
    vec3 color = seen.rgb;
    if (grade.z > 0.0)
        color += texture(glow, uv).rgb * grade.z;
    color *= tint.rgb * tint.a;
    float grey = dot(color, vec3(0.299, 0.587, 0.114));
    color = mix(vec3(grey), color, grade.y);
    color = (color - 0.5) * grade.x + 0.5;
    vec2 off = uv - 0.5;
    color *= 1.0 - grade.w * smoothstep(0.15, 0.75, dot(off, off) * 1.6);
    result = vec4(color, seen.a);
}
