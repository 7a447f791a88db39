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
uniform float shadowTexel;

// Nine samples weighted as four bilinear ones: an even, soft edge.
float sunShare(vec3 spot)
{
    if (shadowStrength <= 0.0 || any(lessThan(spot, vec3(0.002))) || any(greaterThan(spot, vec3(0.998))))
        return 1.0;
    vec2 texel = spot.xy / shadowTexel - 0.5;
    vec2 between = fract(texel);
    vec2 corner = (floor(texel) + 0.5) * shadowTexel;
    vec3 across = vec3(1.0 - between.x, 1.0, between.x);
    vec3 along = vec3(1.0 - between.y, 1.0, between.y);
    float sum = 0.0;
    for (int y = 0; y < 3; y++)
    {
        vec3 depth = vec3(
            texture(shadowMap, corner + vec2(-1.0, float(y) - 1.0) * shadowTexel).r,
            texture(shadowMap, corner + vec2(0.0, float(y) - 1.0) * shadowTexel).r,
            texture(shadowMap, corner + vec2(1.0, float(y) - 1.0) * shadowTexel).r);
        sum += along[y] * dot(across, step(vec3(spot.z), depth));
    }
    // Towards the border of the map shadows fade out instead of ending in a line.
    vec2 border = smoothstep(0.5, 0.42, abs(spot.xy - 0.5));
    return 1.0 - (1.0 - sum / 4.0) * shadowStrength * border.x * border.y;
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
