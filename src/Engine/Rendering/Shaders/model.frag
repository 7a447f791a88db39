in vec3 rest;
in vec3 place;
in vec3 normal;
in vec4 color;
in vec2 uv;
in vec3 spot;

uniform vec4 tint;
uniform vec2 finish; // highlight, share of the colour that shows without light
uniform sampler2D picture;
uniform float grain;
uniform sampler2D noise;

out vec4 result;

void main()
{
    vec3 facing = normalize(gl_FrontFacing ? normal : -normal);
    vec2 gloss = vec2(0.0);
    float alpha = tint.a;
#ifdef PAINTED
    vec3 base = surface(rest, uv, color, gloss);
#else
    vec3 base = color.rgb;
#endif
#ifdef PICTURE
    // Pictures lie on the card with their colour multiplied by alpha.
    vec4 seenPicture = texture(picture, uv);
    base *= seenPicture.rgb / max(seenPicture.a, 0.004);
    alpha *= seenPicture.a;
    if (seenPicture.a < 0.02)
        discard;
#endif
    base *= tint.rgb;
#ifdef GRAIN
    // Wide patches in red, single blades in green.
    float patch = (texture(noise, mat2(0.8, 0.6, -0.6, 0.8) * place.xz * 0.021).r - 0.5) * 1.6;
    vec2 fine = texture(noise, place.xz * 0.33).rg;
    base *= 1.0 + grain * (patch * vec3(0.55, 0.4, 0.5) + (fine.r + fine.g * 0.5 - 0.75) * 0.3);
#endif
    gloss = clamp(gloss + finish, 0.0, 1.0);

    float open = color.a;
#ifdef SHADOWS
    float sun = sunShare(spot);
#else
    float sun = 1.0;
#endif
    float towards = dot(facing, sunDirection);
    // Wrapped a little round the body, so that the turn into shade is soft.
    float direct = clamp((towards + 0.25) / 1.25, 0.0, 1.0);
    direct *= sun;
    vec3 around = ambientLight(facing) * open;
    vec3 light = around + sunColor * direct * mix(1.0, open, 0.35);

    vec3 seen = base * mix(light, vec3(1.0), gloss.y);
#ifdef SHINE
    vec3 toEye = normalize(eyePlace - place);
    float edge = 1.0 - max(dot(facing, toEye), 0.0);
    float shine = max(dot(facing, normalize(sunDirection + toEye)), 0.0);
    shine *= shine;
    shine *= shine;
    shine *= shine;
    shine *= shine * shine * gloss.x * sun;
    // The edge shows its shape also where no sun falls.
    seen += sunColor * shine * 0.5 + around * edge * edge * edge * 0.4;
#endif
    result = vec4(throughFog(seen, place), 1.0) * alpha;
}
