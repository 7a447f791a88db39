in vec2 uv;

uniform vec3 ahead;
uniform vec3 across;
uniform vec3 up;
uniform vec3 sunDirection;
uniform vec3 top;
uniform vec3 horizon;
uniform vec3 ground;
uniform vec3 sunDisc;
uniform vec3 cloudColor;
uniform vec3 sky; // glow of the sun, clouds, stars
uniform float exposure;
uniform vec4 fogColor;
uniform float seconds;
uniform sampler2D noise;

out vec4 result;

void main()
{
    vec2 screen = uv * 2.0 - 1.0;
    vec3 ray = normalize(ahead + across * screen.x + up * screen.y);
    float height = ray.y;
    vec3 color = mix(horizon, top, 1.0 - exp(-max(height, 0.0) * 3.2));

    float towards = max(dot(ray, sunDirection), 0.0);
    color += sunDisc * sky.x * (pow(towards, 6.0) * 0.22 + pow(towards, 60.0) * 0.5);
    color = mix(color, sunDisc, smoothstep(0.9993, 0.9997, towards) * step(0.001, sky.x));

    if (height > 0.015)
    {
#ifdef STARS
        vec2 cell = ray.xz / (height + 0.6) * 60.0;
        vec2 inside = fract(cell) - 0.5;
        vec2 id = floor(cell) / 256.0;
        float dice = texture(noise, id + 0.5 / 256.0).g;
        vec2 off = (vec2(texture(noise, id + vec2(0.37, 0.11)).g, texture(noise, id + vec2(0.71, 0.53)).g) - 0.5) * 0.7;
        float star = (1.0 - smoothstep(0.02, 0.11, length(inside - off))) * smoothstep(0.72, 0.95, dice);
        color += vec3(0.95, 0.97, 1.0) * star * sky.z * smoothstep(0.02, 0.3, height);
#endif
        if (sky.y > 0.0)
        {
            // On a dome: clouds grow a little smaller and flatter towards the horizon.
            vec2 place = ray.xz / (height + 0.5) * 0.3;
            vec2 drift = vec2(0.002, 0.0008) * seconds;
            float heap = texture(noise, place + drift).b;
            float limit = mix(1.08, -0.37, sky.y);
            float cover = smoothstep(limit, limit + 0.12, heap);
            // Light falls on what stands out against the cloud above it.
            float lit = smoothstep(-0.13, 0.17, heap - texture(noise, place * 0.965 + drift).b);
            vec3 cloud = mix(mix(cloudColor, top, 0.4) * 0.86, cloudColor, lit) + sunDisc * pow(towards, 8.0) * 0.15 * sky.x;
            color = mix(color, cloud, cover * smoothstep(0.015, 0.2, height) * 0.92);
        }
    }
    color *= exposure;
    // The far end of the ground and of the sky must meet in the same haze.
    color = mix(color, fogColor.rgb, (1.0 - smoothstep(0.0, 0.09, height)) * fogColor.a);
    if (height < 0.0 && fogColor.a < 0.5)
        color = mix(color, ground, 1.0 - smoothstep(-0.05, 0.0, height));
    result = vec4(color, 1.0);
}
