in vec2 uv;

uniform sampler2D picture;
uniform vec2 step;

out vec4 result;

void main()
{
    vec3 sum = texture(picture, uv).rgb * 0.227;
    sum += (texture(picture, uv + step * 1.385).rgb + texture(picture, uv - step * 1.385).rgb) * 0.316;
    sum += (texture(picture, uv + step * 3.231).rgb + texture(picture, uv - step * 3.231).rgb) * 0.0703;
    result = vec4(sum, 1.0);
}
