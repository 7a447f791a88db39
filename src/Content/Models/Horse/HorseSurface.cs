using System.Globalization;
using System.Numerics;
using System.Text;
using Fernhoof.Content.Models.Shapes;

namespace Fernhoof.Content.Models.Horse;

/// <summary>
/// Paint is a function of the place in the rest pose, so it sticks to the skin. What has soft edges is worked out here for each
/// vertex; sharp regions become shader functions that run for each pixel, so that a blaze is crisp at any distance.
/// </summary>
public static class HorseSurface
{
    private static readonly string[] s_sharpRegions = ["star", "stripe", "blaze", "snip", "innerEar", "mouth", "nostrils"];

    /// <summary>Puts the soft regions into a vertex of the skin; the shader's coat function takes them apart again.</summary>
    public static ModelVertex WithSoftRegions(this ModelVertex vertex, HorseAnatomy anatomy)
    {
        float Mask(string region) => anatomy.Regions[region].Mask(vertex.Position);
        float muzzle = 1 - (1 - Mask("muzzleDark")) * (1 - Mask("eyeShade"));
        // A distance can be interpolated over a triangle and still give a sharp line where it passes 0.
        float pinto = Math.Clamp(0.5f + 2 * anatomy.Regions["pinto"].Distance(vertex.Position), 0, 1);
        vertex.TexCoord = new Vector2(Mask("underside"), Mask("points"));
        vertex.Colour = vertex.Colour with { G = (byte)(muzzle * 255), B = (byte)(pinto * 255) };
        return vertex;
    }

    /// <param name="anatomy">Where the regions lie.</param>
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
        text.Replace("//REGIONS", Regions(anatomy));
        return text.ToString();
    }

    private static string Regions(HorseAnatomy anatomy)
    {
        var text = new StringBuilder();
        foreach (string name in s_sharpRegions)
        {
            var region = anatomy.Regions[name];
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

            text.Append(CultureInfo.InvariantCulture, $"    return 1.0 - smoothstep({Number(-region.Soft)}, {Number(region.Soft)}, d + {Number(region.Wobble)} * wobble);\n}}\n\n");
        }

        return text.ToString();
    }

    private static bool IsMirror(RoundCone one, RoundCone other)
    {
        var turn = new Vector3(1, 1, -1);
        return one.Start == other.Start * turn && one.Tip == other.Tip * turn;
    }

    private static string Vector(Vector3 value) => $"vec3({Number(value.X)}, {Number(value.Y)}, {Number(value.Z)})";

    private static string Number(float value) => value.ToString("0.0#####", CultureInfo.InvariantCulture);
}
