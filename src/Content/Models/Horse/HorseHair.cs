using System.Numerics;

namespace Fernhoof.Content.Models.Horse;

/// <summary>Mane, forelock, tail and ears: each lock is a flat tube along a curve.</summary>
public sealed class HorseHair(HorseAnatomy anatomy, HorseSkeleton skeleton, HorseBody body)
{
    private static readonly (int Sides, int Rings)[] s_simpler = [(0, 0), (3, 4), (3, 3)];

    // A lock of the mane begins on the left of the neck and falls over its crest, the second point, to the right: there must be a
    // ring there, or it would cut through the neck.
    private static readonly float[][] s_maneRings = [[0, 0.5f, 1, 2, 3, 4, 5], [0, 1, 3, 5], [0, 1, 5]];

    public void AddHair(MeshBuilder mesh, int level)
    {
        foreach (var strand in anatomy.Hair.Strands.Where(strand => strand.Group != "ear"))
            AddStrand(mesh, strand, level);
    }

    public void AddEars(MeshBuilder mesh, int level)
    {
        foreach (var strand in anatomy.Hair.Strands.Where(strand => strand.Group == "ear"))
            AddStrand(mesh, strand, level);
    }

    private void AddStrand(MeshBuilder mesh, HorseAnatomy.StrandData strand, int level)
    {
        var hair = anatomy.Hair;
        var slot = strand.Group switch { "tail" => HorsePaint.Tail, "ear" => HorsePaint.Base, _ => HorsePaint.Mane };
        bool isEar = strand.Group == "ear", hangs = strand.Group == "mane";
        var (sides, rings) = level == 0 ? (hair.Sides, strand.Group == "tail" ? hair.RingsTail : hair.Rings) : s_simpler[level];
        if (hangs)
            rings = s_maneRings[level].Length;
        var root = strand.Points[1];
        var rootWeights = strand.Group == "forelock" ? BoneWeights.Only(skeleton["head"]) : body.WeightsNear(root);
        int start = mesh.Vertices.Count;
        for (int ring = 0; ring < rings; ring++)
        {
            float place = hangs ? s_maneRings[level][ring] : ring / (rings - 1f) * (strand.Points.Length - 1);
            float along = place / (strand.Points.Length - 1);
            var centre = Curve.At(strand.Points, place);
            var ahead = Vector3.Normalize(Curve.At(strand.Points, place + 0.15f) - Curve.At(strand.Points, place - 0.15f));
            var wide = Vector3.Normalize(strand.Wide - Vector3.Dot(strand.Wide, ahead) * ahead);
            var thick = Vector3.Cross(ahead, wide);
            // The short end on the left stays full until near its tip.
            float width = Curve.At(strand.Width, hangs && place < 1 ? MathF.Sqrt(place) : place), depth = Curve.At(strand.Thick, place);
            // Locks at the withers would sink into the shoulder and end as if cut off.
            if (hangs)
                centre = body.LaidOnSkin(centre, depth * Math.Clamp(3 * along - 0.6f, -1, 0.8f));
            var weights = strand.Bones == null ? rootWeights : WeightsAlong(strand.Bones, place);
            // At the dock the locks are one, and only part further down.
            float tone = strand.Tone * (strand.Group == "tail" ? Math.Min(0.7f, along * 1.8f) : 1) + 0.05f * along, open = isEar ? 1 : 0.72f + 0.28f * Math.Min(1, along * 3);
            for (int side = 0; side < sides; side++)
            {
                var (sin, cos) = MathF.SinCos(side * MathF.Tau / sides);
                var vertex = new ModelVertex
                {
                    Position = centre + cos * width * wide + sin * depth * thick,
                    Normal = cos / Math.Max(0.004f, width) * wide + sin / Math.Max(0.004f, depth) * thick,
                    Colour = HorseParts.Colour(slot, open, isEar ? 0 : tone),
                    // Both ends hang from the crest.
                    HairRoot = hangs && place != 1 ? new Vector4(root, place < 1 ? 1 - place : along) : default,
                    Weights = weights,
                };
                mesh.Vertices.Add(isEar ? vertex.WithSoftRegions(anatomy) : vertex);
            }
        }

        mesh.AddGrid(start, rings, sides, closed: true);
    }

    private BoneWeights WeightsAlong(string[] bones, float place)
    {
        int bone = Math.Min((int)place, bones.Length - 2);
        return BoneWeights.Between(skeleton[bones[bone]], skeleton[bones[bone + 1]], place - bone);
    }
}
