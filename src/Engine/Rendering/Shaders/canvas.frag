in vec2 uv;
in vec4 color;

uniform sampler2D picture;

out vec4 result;

void main()
{
#ifdef EXACT
    // One pixel of the picture for one of the screen: nothing to blend.
    result = texelFetch(picture, ivec2(uv * vec2(textureSize(picture, 0))), 0) * color;
#else
    result = texture(picture, uv) * color;
#endif
}
