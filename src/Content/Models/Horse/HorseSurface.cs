using System.Globalization;
using System.Numerics;
using System.Text;
using Fernhoof.Content.Models.Shapes;

namespace Fernhoof.Content.Models.Horse;

/// <summary>
/// Turns the regions of the anatomy into shader functions. All paint is a function of the place in the rest pose, worked out
/// for every pixel, so a blaze stays sharp at any distance and sticks to the skin.
/// </summary>
public static class HorseSurface
{
    /// <param name="anatomy">Regions and the order of paint.</param>
    /// <param name="handwritten">The part of the shader that people write; it calls what is generated here.</param>
    public static string Write(HorseAnatomy anatomy, string handwritten)
    {
        var text = new StringBuilder();
        foreach (var slot in Enum.GetValues<HorsePaint>())
            text.Append(CultureInfo.InvariantCulture, $"const int P_{slot} = {(int)slot};\n");
        foreach (var eye in anatomy.Eyes.Where(eye => eye.Centre.Z > 0))
        {
            text.Append(CultureInfo.InvariantCulture, $"const vec3 eyeCentre = {Vector(eye.Centre)};\n");
            text.Append(CultureInfo.InvariantCulture, $"const vec3 eyeLook = {Vector(Vector3.Normalize(eye.Look))};\n");
        }

        var number = anatomy.Tack.Number;
        text.Append(CultureInfo.InvariantCulture, $"const vec3 numberPlace = {Vector(new Vector3(number.U, number.V, number.Height))};\n");
        text.Append(handwritten);
        text.Replace("//REGIONS", Regions(anatomy)).Replace("//COAT", Coat(anatomy));
        return text.ToString();
    }

    // Leg markings are plain heights and need no region of their own.
    private static string Regions(HorseAnatomy anatomy)
    {
        var text = new StringBuilder();
        foreach (var (name, region) in anatomy.Regions.Where(region => !HorseLooks.IsLegMark(region.Key)))
        {
            bool mirrored = region.Prims.All(cone => region.Prims.Any(other => IsMirror(cone, other)));
            text.Append(CultureInfo.InvariantCulture, $"float region_{name}(vec3 p, float wobble) {{\n");
            if (mirrored)
                text.Append("    p.z = abs(p.z);\n");
            text.Append("    float d = 9.0;\n");
            foreach (var cone in region.Prims.Where(cone => !mirrored || cone.Start.Z + cone.Tip.Z >= 0))
            {
                text.Append(CultureInfo.InvariantCulture,
                    $"    d = min(d, cone(p, {Vector(cone.Start)}, {Vector(cone.Tip)}, {Number(cone.StartRadius)}, {Number(cone.TipRadius)}, {Number(cone.Flat)}));\n");
            }

            if (region.Plane != null)
                text.Append(CultureInfo.InvariantCulture, $"    d = max(d, dot(p - {Vector(region.Plane.Centre)}, {Vector(region.Plane.Normal)}));\n");
            text.Append(CultureInfo.InvariantCulture, $"    return 1.0 - smoothstep({Number(-region.Soft)}, {Number(region.Soft)}, d + {Number(region.Wobble)} * wobble);\n}}\n\n");
        }

        return text.ToString();
    }

    private static string Coat(HorseAnatomy anatomy)
    {
        var text = new StringBuilder();
        foreach (var step in anatomy.Paint)
        {
            if (step.Pattern)
                text.Append("    colour = pattern(colour, p, wobble);\n");
            else if (step.Markings)
                text.Append("    colour = markings(colour, p, wobble);\n");
            else if (step.Colour != null)
                text.Append(CultureInfo.InvariantCulture, $"    colour = mix(colour, {Paint(step.Colour)}, {Number(step.Amount)} * region_{step.Region}(p, wobble));\n");
        }

        return text.ToString();
    }

    private static string Paint(string colour) =>
        colour[0] == '#' ? Vector(Hex.Colour(colour)) : $"paint[P_{Enum.Parse<HorsePaint>(colour, ignoreCase: true)}].rgb";

    private static bool IsMirror(RoundCone one, RoundCone other)
    {
        var turn = new Vector3(1, 1, -1);
        return one.Start == other.Start * turn && one.Tip == other.Tip * turn;
    }

    private static string Vector(Vector3 value) => $"vec3({Number(value.X)}, {Number(value.Y)}, {Number(value.Z)})";

    private static string Number(float value) => value.ToString("0.0#####", CultureInfo.InvariantCulture);
}
