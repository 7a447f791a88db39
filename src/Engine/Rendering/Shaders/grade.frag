in vec2 uv;

uniform sampler2D picture;
uniform sampler2D glow;
uniform vec4 tint; // and exposure
uniform vec4 grade; // contrast, saturation, bloom, vignette

out vec4 result;

#ifdef SMOOTH
uniform vec2 texel;

// Green tells nearly all of it.
float brightness(ivec2 at, ivec2 last)
{
    return texelFetch(picture, clamp(at, ivec2(0), last), 0).g;
}

// Where brightness jumps, blends along the edge: steps in outlines turn into lines.
vec3 smoothed(float middle)
{
    ivec2 at = ivec2(uv / texel), last = textureSize(picture, 0) - 1;
    float upLeft = brightness(at + ivec2(-1, 1), last), upRight = brightness(at + ivec2(1, 1), last);
    float lowLeft = brightness(at + ivec2(-1, -1), last), lowRight = brightness(at + ivec2(1, -1), last);
    float least = min(middle, min(min(upLeft, upRight), min(lowLeft, lowRight)));
    float most = max(middle, max(max(upLeft, upRight), max(lowLeft, lowRight)));
    bool isEdge = most - least >= max(0.03, most * 0.1);

    vec2 along = vec2((lowLeft + lowRight) - (upLeft + upRight), (upRight + lowRight) - (upLeft + lowLeft));
    float shortest = min(abs(along.x), abs(along.y)) + max((upLeft + upRight + lowLeft + lowRight) * 0.03, 0.008);
    along = clamp(along / shortest, vec2(-6.0), vec2(6.0)) * texel;

    // A software renderer works through both sides of an if, but leaves a loop where no pixel needs another round. So the one
    // read of a calm pixel shares the round with the first of the four that an edge takes: two at its ends, two near its middle.
    int reads = isEdge ? 4 : 1, round = 0;
    vec2 spot = isEdge ? uv - along * 0.5 : uv;
    vec3 ends = vec3(0.0), sum = vec3(0.0);
    do
    {
        sum += texture(picture, spot).rgb;
        if (round == 1)
        {
            ends = sum;
            sum = vec3(0.0);
        }
        spot = uv + along * (round == 0 ? 0.5 : round == 1 ? 1.0 / 3.0 - 0.5 : 2.0 / 3.0 - 0.5);
        round++;
    } while (round < reads);
    if (!isEdge)
        return sum;
    vec3 near = sum * 0.5;
    vec3 wide = near * 0.5 + ends * 0.25;
    return wide.g < least || wide.g > most ? near : wide;
}
#endif

void main()
{
#ifdef EXACT
    vec4 seen = texelFetch(picture, ivec2(gl_FragCoord.xy), 0);
#else
    vec4 seen = texture(picture, uv);
#endif
#ifdef SMOOTH
    vec3 color = smoothed(seen.g);
#else
    vec3 color = seen.rgb;
#endif
#ifdef GLOWS
    color += texture(glow, uv).rgb * grade.z;
#endif
    color *= tint.rgb * tint.a;
    float grey = dot(color, vec3(0.299, 0.587, 0.114));
    color = mix(vec3(grey), color, grade.y);
    color = (color - 0.5) * grade.x + 0.5;
    vec2 off = uv - 0.5;
    color *= 1.0 - grade.w * smoothstep(0.15, 0.75, dot(off, off) * 1.6);
    result = vec4(color, seen.a);
}
