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

float lit(ivec2 texel, float depth)
{
    return step(depth, texelFetch(shadowMap, texel, 0).r);
}

// Nine samples weighted as four bilinear ones: an even, soft edge. Most places are wholly in the sun or wholly in the
// shade, which the four corners tell.
float sunShare(vec3 spot)
{
    if (shadowStrength <= 0.0)
        return 1.0;
    vec2 border = abs(spot.xy - 0.5);
    if (max(border.x, border.y) > 0.495 || spot.z > 0.998)
        return 1.0;
    vec2 texel = spot.xy * shadowSize - 0.5;
    ivec2 corner = ivec2(floor(texel));
    vec4 ends = vec4(lit(corner + ivec2(-1, -1), spot.z), lit(corner + ivec2(1, -1), spot.z),
        lit(corner + ivec2(-1, 1), spot.z), lit(corner + ivec2(1, 1), spot.z));
    float sum = dot(ends, vec4(1.0));
    if (sum > 0.5 && sum < 3.5)
    {
        vec2 b = fract(texel);
        vec2 a = 1.0 - b;
        sum = dot(ends, vec4(a.x * a.y, b.x * a.y, a.x * b.y, b.x * b.y));
        sum += lit(corner + ivec2(0, -1), spot.z) * a.y + lit(corner + ivec2(0, 1), spot.z) * b.y;
        sum += lit(corner + ivec2(-1, 0), spot.z) * a.x + lit(corner + ivec2(1, 0), spot.z) * b.x + lit(corner, spot.z);
    }
    // Towards the border of the map shadows fade out instead of ending in a line.
    border = 1.0 - smoothstep(0.42, 0.495, border);
    return 1.0 - (1.0 - sum * 0.25) * shadowStrength * border.x * border.y;
}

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
    if (mistColor.a > 0.0)
    {
        // Share of the way to the eye that runs below the top of the mist.
        float top = mistHeight.x + mistHeight.y;
        float low = clamp((top - place.y) / max(mistHeight.y, 0.01), 0.0, 1.0);
        float inside = clamp((top - min(place.y, eyePlace.y)) / max(abs(eyePlace.y - place.y), 0.01), 0.0, 1.0);
        float mist = 1.0 - exp(-distance * inside * low * mistColor.a * 0.06);
        color = mix(color, mistColor.rgb, mist);
    }
    return color;
}
