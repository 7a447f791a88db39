// Each drop or flake has its place in a box that is repeated all round, and falls through it for ever.
layout(location = 0) in vec3 vertexPosition; // where in the box, 0 to 1
layout(location = 1) in vec2 vertexTexCoord; // which corner

uniform mat4 viewProjection;
uniform vec3 eyePlace;
uniform vec3 across;
uniform vec3 up;
uniform vec3 box;
uniform vec3 fall; // metres a second
uniform vec4 shape; // half width, half length, sway, seconds

out vec2 corner;
out float fade;

void main()
{
    vec3 place = vertexPosition * box + fall * shape.w * (0.85 + 0.3 * fract(vertexPosition.x * 7.0));
    place.xz += shape.z * vec2(sin(shape.w * 1.3 + vertexPosition.y * 40.0), cos(shape.w + vertexPosition.x * 40.0));
    vec3 off = mod(place - eyePlace, box) - box * 0.5;
    corner = vertexTexCoord * 2.0 - 1.0;
    vec3 along = shape.y > shape.x ? normalize(fall) : up;
    vec3 side = shape.y > shape.x ? normalize(cross(along, off + vec3(0.0, 0.001, 0.0))) : across;
    // Far ones would be thinner than a pixel and flicker.
    float width = max(shape.x, length(off) * 0.0007);
    fade = smoothstep(0.3, 1.2, length(off)) * (1.0 - smoothstep(0.35, 0.5, max(abs(off.x) / box.x, abs(off.z) / box.z))) * shape.x / width;
    vec3 at = eyePlace + off + side * corner.x * width + along * corner.y * shape.y;
    gl_Position = viewProjection * vec4(at, 1.0);
}
