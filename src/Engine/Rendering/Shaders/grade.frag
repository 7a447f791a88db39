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
vec3 smoothed(vec3 centre)
{
    float middle = centre.g;
    ivec2 at = ivec2(uv / texel), last = textureSize(picture, 0) - 1;
    float upLeft = brightness(at + ivec2(-1, 1), last), upRight = brightness(at + ivec2(1, 1), last);
    float lowLeft = brightness(at + ivec2(-1, -1), last), lowRight = brightness(at + ivec2(1, -1), last);
    float least = min(middle, min(min(upLeft, upRight), min(lowLeft, lowRight)));
    float most = max(middle, max(max(upLeft, upRight), max(lowLeft, lowRight)));
    if (most - least < max(0.03, most * 0.1))
        return centre;
    vec2 along = vec2((lowLeft + lowRight) - (upLeft + upRight), (upRight + lowRight) - (upLeft + lowLeft));
    float shortest = min(abs(along.x), abs(along.y)) + max((upLeft + upRight + lowLeft + lowRight) * 0.03, 0.008);
    along = clamp(along / shortest, vec2(-6.0), vec2(6.0)) * texel;
    vec3 near = (texture(picture, uv + along * (1.0 / 3.0 - 0.5)).rgb + texture(picture, uv + along * (2.0 / 3.0 - 0.5)).rgb) * 0.5;
    vec3 wide = near * 0.5 + (texture(picture, uv - along * 0.5).rgb + texture(picture, uv + along * 0.5).rgb) * 0.25;
    float check = wide.g;
    return check < least || check > most ? near : wide;
}
#endif

void main()
{
#ifdef EXACT
    vec4 seen = texelFetch(picture, ivec2(gl_FragCoord.xy), 0);
#else
    vec4 seen = texture(picture, uv);
#endif
    vec3 color = seen.rgb;
#ifdef SMOOTH
    color = smoothed(color);
#endif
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
