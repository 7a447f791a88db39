// Light, shadow and fog, shared by everything that stands in the scene.
uniform vec3 eyePlace;
uniform vec3 sunDirection;
uniform vec3 sunColor;
uniform vec3 ambientSky;
uniform vec3 ambientSide;
uniform vec3 ambientGround;
uniform vec4 fogColor;
uniform vec2 fogRange;
uniform vec4 mistColor;
uniform vec2 mistHeight;
uniform sampler2D shadowMap;
uniform float shadowStrength;
uniform float shadowSize;

#ifdef SHADOWS
uniform int shadowSamples;

// Nine samples weighted as four bilinear ones: an even, soft edge. The corners come first. Where all four agree the place is
// wholly in the sun or in the shade, and the rest is left out. It has to be a loop of unknown length: the software renderer
// really leaves a loop, but works through both sides of an if.
float sunShare(vec3 spot)
{
    vec2 texel = spot.xy * shadowSize - 0.5;
    ivec2 corner = ivec2(floor(texel));
    vec2 b = fract(texel);
    vec2 a = 1.0 - b;
    // Beyond the far end of the map there is nothing that could stand in the way.
    float depth = min(spot.z, 0.9999);
    float sum = 0.0, plain = 0.0;
    for (int i = 0; i < shadowSamples; i++)
    {
        // Corners, then the cross between them: two bits for each step to the side, 0 left, 1 middle, 2 right.
        ivec2 off = ivec2((0x19188 >> (i * 2)) & 3, (0x254a0 >> (i * 2)) & 3) - 1;
        float lit = step(depth, texelFetch(shadowMap, corner + off, 0).r);
        vec2 weight = mix(mix(a, vec2(1.0), 1.0 - abs(vec2(off))), b, max(vec2(off), vec2(0.0)));
        sum += lit * weight.x * weight.y;
        plain += lit;
        if (i == 3 && (plain < 0.5 || plain > 3.5))
        {
            sum = plain;
            break;
        }
    }
    // Towards the border of the map shadows fade out instead of ending in a line.
    vec2 border = 1.0 - smoothstep(0.42, 0.495, abs(spot.xy - 0.5));
    return 1.0 - (1.0 - sum * 0.25) * shadowStrength * border.x * border.y;
}
#endif

vec3 ambientLight(vec3 normal)
{
    return normal.y > 0.0 ? mix(ambientSide, ambientSky, normal.y) : mix(ambientSide, ambientGround, -normal.y);
}

vec3 throughFog(vec3 color, vec3 place)
{
    vec3 view = place - eyePlace;
    float distance = length(view);
    float fog = clamp((distance - fogRange.x) / max(fogRange.y - fogRange.x, 0.01), 0.0, 1.0);
    // Squared: the near field stays clear, the hills still sink into the haze.
    color = mix(color, fogColor.rgb, fog * fog * (3.0 - 2.0 * fog) * fogColor.a);
#ifdef MIST
    // Share of the way to the eye that runs below the top of the mist.
    float top = mistHeight.x + mistHeight.y;
    float low = clamp((top - place.y) / max(mistHeight.y, 0.01), 0.0, 1.0);
    float inside = clamp((top - min(place.y, eyePlace.y)) / max(abs(eyePlace.y - place.y), 0.01), 0.0, 1.0);
    float mist = 1.0 - exp(-distance * inside * low * mistColor.a * 0.06);
    color = mix(color, mistColor.rgb, mist);
#endif
    return color;
}
