/*
 * Holds the horse's measurements as plain records, deserialized from one JSON file by Load and
 * then read by the code that builds skin, hair and clips. Most records only carry numbers;
 * RegionData also works out how strongly it covers a point, and AllBones joins the bones that are
 * spread over three sections.
 */
using System.Numerics;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using Fernhoof.Content.Models.Shapes;

namespace Fernhoof.Content.Models.Horse;

/// <summary>What horse-anatomy.json says: the numbers that every part of the horse is built from.</summary>
public sealed class HorseAnatomy
{
    /// <summary>
    /// HorseClips reads its own files with these options too, so a change here affects the gaits
    /// and moves as well.
    /// </summary>
    public static readonly JsonSerializerOptions Json = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        Converters = { new VectorConverter() },
    };

    public required BoneData[] Bones { get; init; }
    public required BodyData Body { get; init; }
    public required HairData Hair { get; init; }
    public required EyeData[] Eyes { get; init; }
    public required Dictionary<string, RegionData> Regions { get; init; }
    public required Dictionary<string, JsonObject> Coats { get; init; }
    public required TackData Tack { get; init; }
    public required JockeyData Jockey { get; init; }
    public required Dictionary<string, VariantData> Variants { get; init; }

    /// <summary>
    /// Deserialize gives null for the JSON literal null, which is turned into an exception here. A
    /// missing required property makes it throw by itself.
    /// </summary>
    public static HorseAnatomy Load(string path) =>
        JsonSerializer.Deserialize<HorseAnatomy>(File.ReadAllText(path), Json) ?? throw new InvalidDataException($"'{path}' is empty.");

    public sealed record BoneData(string Name, string? Parent, Vector3 Pos);

    /// <summary>
    /// Within Radius of Centre, HorseBody raises the importance of the skin to Factor when it
    /// reduces triangles. A factor below 1 has no effect, since importance starts at 1.
    /// </summary>
    public sealed record DetailData(Vector3 Centre, float Radius, float Factor);

    /// <summary>
    /// Triangles is the target for the nearest level of the skin and TrianglesFar for the second;
    /// the farthest has a fixed target in HorseBody.
    /// </summary>
    public sealed record BodyData(float Grid, int Triangles, int TrianglesFar, float Floor, DetailData[] Detail, RoundCone[] Prims);

    /// <summary>
    /// These counts shape only the nearest level, and there the mane takes its rings from a table
    /// in HorseHair instead.
    /// </summary>
    public sealed record HairData(int Sides, int Rings, int RingsTail, StrandData[] Strands);

    /// <summary>One lock of hair, or an ear.</summary>
    public sealed record StrandData(string Group, Vector3[] Points, float[] Width, float[] Thick, Vector3 Wide, float Tone, string[]? Bones);

    public sealed record EyeData(string Name, string Bone, Vector3 Centre, float Radius, Vector3 Look);

    public sealed record PlaneData(Vector3 Centre, Vector3 Normal);

    /// <summary>A soft-edged patch of the skin.</summary>
    public sealed record RegionData(float Soft, float Wobble, RoundCone[] Prims, PlaneData? Plane, float Amount = 1)
    {
        /// <summary>
        /// The nearest cone decides. Prims must not be empty, or Min throws.
        /// </summary>
        public float Distance(Vector3 point) => Prims.Min(cone => cone.Distance(point));

        /// <summary>How much of the region's paint lies on a point, without wobble.</summary>
        public float Mask(Vector3 point)
        {
            // Runs from 0 at Soft inside the edge to 1 at Soft outside, then is smoothed and
            // turned round. With Soft 0.02 and Amount 1, a distance of 0 gives a mask of 0.5, and
            // 0.01 gives about 0.16. Plane plays no part here.
            float share = Math.Clamp((Distance(point) + Soft) / (2 * Soft), 0, 1);
            return Amount * (1 - share * share * (3 - 2 * share));
        }
    }

    public sealed record NumberData(float U, float V, float Height);

    /// <summary>A ribbon that lies on the skin.</summary>
    public sealed record StrapData(string Part, string Zone, float Width, float Thickness, bool Closed, Vector3[] Points, Vector3[] Normals);

    public sealed record SheetData(string Part, string Zone, int Rows, int Cols, Vector3[] Points, Vector3[] Normals);

    /// <summary>A body of its own, in one colour.</summary>
    public sealed record SolidData(string Part, string Zone, float Grid, int Triangles, int TrianglesFar, RoundCone[] Prims);

    /// <summary>Cloth pulled tight over the horse's skin, where the cones cover it.</summary>
    public sealed record ShellData(string Part, string Zone, float Thickness, float Grid, int Triangles, int TrianglesFar, RoundCone[] Prims);

    public sealed record RopeData(string Zone, string BoneA, Vector3 A, string BoneB, Vector3 B, float Sag, float Radius);

    public sealed record TackData(Dictionary<string, string> Colours, NumberData Number, StrapData[] Straps, SheetData[] Sheets,
        SolidData[] Solids, ShellData[] Shells, RopeData[] Ropes);

    /// <summary>Caps are told apart by the runner's number.</summary>
    public sealed record JockeyData(BoneData[] Bones, SolidData[] Solids, Dictionary<string, string>[] Silks, string[] Caps);

    public sealed record VariantBone(Vector3 Scale, float Offset);

    public sealed record VariantData(float EyeScale, float ManeLength, Dictionary<string, VariantBone> Bones);

    /// <summary>
    /// The horse's own bones come first, then one for each eye, hung on the bone it names and
    /// placed at its centre, then the jockey's. The sequence is put together anew on each
    /// enumeration.
    /// </summary>
    [JsonIgnore]
    public IEnumerable<BoneData> AllBones => Bones.Concat(Eyes.Select(eye => new BoneData(eye.Name, eye.Bone, eye.Centre))).Concat(Jockey.Bones);
}
