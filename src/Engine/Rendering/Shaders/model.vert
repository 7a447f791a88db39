layout(location = 0) in vec3 vertexPosition;
layout(location = 1) in vec2 vertexTexCoord;
layout(location = 2) in vec3 vertexNormal;
layout(location = 3) in vec4 vertexColor;
layout(location = 4) in vec4 vertexHair;
layout(location = 7) in vec4 vertexBoneIds;
layout(location = 8) in vec4 vertexBoneWeights;

uniform mat4 viewProjection;
uniform mat4 world;
uniform mat4 lightSpace;
uniform float shadowGap;
uniform vec4 wind; // direction x and z, strength, seconds

out vec3 rest;
out vec3 place;
out vec3 normal;
out vec4 color;
out vec2 uv;
out vec3 spot;

#ifdef SKINNED
uniform vec4 bones[180]; // three rows for each bone
uniform vec2 hair; // share that hangs down, length

vec3 moved(vec4 at, vec4 x, vec4 y, vec4 z)
{
    return vec3(dot(x, at), dot(y, at), dot(z, at));
}
#endif

void main()
{
    vec4 local = vec4(vertexPosition, 1.0);
    vec3 facing = vertexNormal;
#ifdef SKINNED
    ivec4 bone = ivec4(vertexBoneIds) * 3;
    vec4 part = vertexBoneWeights;
    vec4 x = bones[bone.x] * part.x + bones[bone.y] * part.y + bones[bone.z] * part.z + bones[bone.w] * part.w;
    vec4 y = bones[bone.x + 1] * part.x + bones[bone.y + 1] * part.y + bones[bone.z + 1] * part.z + bones[bone.w + 1] * part.w;
    vec4 z = bones[bone.x + 2] * part.x + bones[bone.y + 2] * part.y + bones[bone.z + 2] * part.z + bones[bone.w + 2] * part.w;
#ifdef HAIR
    // A lock keeps its length but falls: glued to the neck it would stand out like ribs when the head goes down.
    vec3 strand = (vertexPosition - vertexHair.xyz) * (vertexHair.w > 0.0 ? hair.y : 1.0);
    vec3 root = moved(vec4(vertexHair.xyz, 1.0), x, y, z);
    vec3 stiff = moved(vec4(strand, 0.0), x, y, z);
    float reach = length(stiff);
    vec3 hanging = strand * (reach / max(length(strand), 1e-5));
    float swing = sin(wind.w * 2.3 + vertexHair.z * 9.0) * 0.6 + sin(wind.w * 3.7 + vertexHair.z * 23.0) * 0.4;
    hanging += vec3(wind.x, 0.0, wind.y) * swing * wind.z * 0.12 * reach;
    vec3 fallen = mix(stiff, hanging, hair.x * vertexHair.w);
    local.xyz = vertexHair.w > 0.0 ? root + fallen * (reach / max(length(fallen), 1e-5)) : moved(local, x, y, z);
#else
    local.xyz = moved(local, x, y, z);
#endif
    facing = moved(vec4(facing, 0.0), x, y, z);
#endif
    vec4 stands = world * local;
#ifdef SWAYS
    float gust = sin(wind.w * 1.7 + stands.x * 0.35 + stands.z * 0.2 + vertexTexCoord.y * 6.3);
    stands.xz += wind.xy * vertexTexCoord.x * wind.z * (0.6 + gust);
#endif
    rest = vertexPosition;
    place = stands.xyz;
    normal = mat3(world) * facing;
    color = vertexColor;
    uv = vertexTexCoord;
    // Asked for a little off the surface, or it would shade itself where the sun grazes it.
    spot = (lightSpace * vec4(stands.xyz + normalize(normal) * shadowGap, 1.0)).xyz * 0.5 + 0.5;
    gl_Position = viewProjection * stands;
}
