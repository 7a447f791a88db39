using System.Numerics;

namespace Fernhoof.Content.Models.Horse;

/// <summary>Mane, forelock, tail and ears: each lock is a flat tube along a curve.</summary>
public sealed class HorseHair(HorseAnatomy anatomy, HorseSkeleton skeleton, HorseBody body)
{
    private static readonly (int Sides, int Rings)[] s_simpler = [(0, 0), (3, 4), (3, 3)];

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
        var (sides, rings) = level == 0 ? (hair.Sides, strand.Group == "tail" ? hair.RingsTail : hair.Rings) : s_simpler[level];
        var slot = strand.Group switch { "tail" => HorsePaint.Tail, "ear" => HorsePaint.Base, _ => HorsePaint.Mane };
        bool isEar = strand.Group == "ear", hangs = strand.Group == "mane";
        var root = strand.Points[1];
        var rootWeights = strand.Group == "forelock" ? BoneWeights.Only(skeleton["head"]) : body.WeightsNear(root);
        int start = mesh.Vertices.Count;
        for (int ring = 0; ring < rings; ring++)
        {
            float along = ring / (rings - 1f), place = along * (strand.Points.Length - 1);
            var centre = Curve.At(strand.Points, place);
            var ahead = Vector3.Normalize(Curve.At(strand.Points, place + 0.15f) - Curve.At(strand.Points, place - 0.15f));
            var wide = Vector3.Normalize(strand.Wide - Vector3.Dot(strand.Wide, ahead) * ahead);
            var thick = Vector3.Cross(ahead, wide);
            float width = Curve.At(strand.Width, place), depth = Curve.At(strand.Thick, place);
            if (hangs)
                centre = LaidOnSkin(centre, depth * Math.Clamp(3 * along - 0.6f, -1, 0.8f));
            var weights = strand.Bones == null ? rootWeights : WeightsAlong(strand.Bones, place);
            float tone = strand.Tone + 0.05f * along, open = isEar ? 1 : 0.72f + 0.28f * Math.Min(1, along * 3);
            for (int side = 0; side < sides; side++)
            {
                var (sin, cos) = MathF.SinCos(side * MathF.Tau / sides);
                var vertex = new ModelVertex
                {
                    Position = centre + cos * width * wide + sin * depth * thick,
                    Normal = cos / Math.Max(0.004f, width) * wide + sin / Math.Max(0.004f, depth) * thick,
                    Colour = HorseParts.Colour(slot, open, isEar ? 0 : tone),
                    HairRoot = hangs ? new Vector4(root, along) : default,
                    Weights = weights,
                };
                mesh.Vertices.Add(isEar ? vertex.WithSoftRegions(anatomy) : vertex);
            }
        }

        mesh.AddGrid(start, rings, sides, closed: true);
    }

    // Locks at the withers would sink into the shoulder and end as if cut off.
    private Vector3 LaidOnSkin(Vector3 point, float height)
    {
        float missing = height - body.Solid.Distance(point);
        return missing > 0 ? point + body.Solid.Normal(point) * Math.Min(missing, 0.05f) : point;
    }

    private BoneWeights WeightsAlong(string[] bones, float place)
    {
        int bone = Math.Min((int)place, bones.Length - 2);
        return BoneWeights.Between(skeleton[bones[bone]], skeleton[bones[bone + 1]], place - bone);
    }
}
