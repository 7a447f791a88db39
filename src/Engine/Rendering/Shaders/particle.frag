in vec2 uv;
in vec4 color;

uniform sampler2D picture;

out vec4 result;

void main()
{
    // Both colours are multiplied by alpha already; what glows has none and adds up.
    result = texture(picture, uv) * color;
}
