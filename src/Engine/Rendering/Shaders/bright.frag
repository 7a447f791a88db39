in vec2 uv;

uniform sampler2D picture;
uniform vec2 texel;

out vec4 result;

void main()
{
    vec3 sum = vec3(0.0);
    for (int y = 0; y < 2; y++)
    {
        for (int x = 0; x < 2; x++)
        {
            vec3 color = texture(picture, uv + (vec2(x, y) - 0.5) * texel * 2.0).rgb;
            float bright = max(color.r, max(color.g, color.b));
            sum += color * smoothstep(0.9, 1.05, bright) * 0.8;
        }
    }
    result = vec4(sum / 4.0, 1.0);
}
