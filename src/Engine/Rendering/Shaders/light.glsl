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
uniform sampler2DShadow shadowMap;
uniform float shadowStrength;
uniform float shadowSize;

#ifdef SHADOWS
float sunShare(vec3 spot)
{
    // Beyond the far end of the map there is nothing that could stand in the way.
    float depth = min(spot.z, 0.9999);
#ifdef SOFT
    // Four overlapping reads: an even, soft edge.
    vec2 near = spot.xy - 0.5 / shadowSize, far = spot.xy + 0.5 / shadowSize;
    float sum = (texture(shadowMap, vec3(near, depth)) + texture(shadowMap, vec3(far.x, near.y, depth))
        + texture(shadowMap, vec3(near.x, far.y, depth)) + texture(shadowMap, vec3(far, depth))) * 0.25;
#else
    float sum = texture(shadowMap, vec3(spot.xy, depth));
#endif
    // Towards the border of the map shadows fade out instead of ending in a line.
    vec2 border = 1.0 - smoothstep(0.34, 0.495, abs(spot.xy - 0.5));
    return 1.0 - (1.0 - sum) * shadowStrength * border.x * border.y;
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
