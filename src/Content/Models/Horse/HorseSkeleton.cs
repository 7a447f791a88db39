/*
 * Holds the bones as parallel arrays, where one index means the same bone in names, parents and
 * joints, and derives a body shape for each variant. The constructor fills the arrays before it
 * calls BuildShape, which reads them. The bones must be listed with parents before children, since
 * a shape is worked out in one pass from the root outwards.
 */
using System.Numerics;

namespace Fernhoof.Content.Models.Horse;

/// <summary>The bones of horse and jockey in the builder's axes, with the proportions of a foal.</summary>
public sealed class HorseSkeleton
{
    private readonly Dictionary<string, int> _indices = [];

    public HorseSkeleton(HorseAnatomy anatomy)
    {
        var bones = anatomy.AllBones.ToArray();
        Names = [.. bones.Select(bone => bone.Name)];
        Joints = [.. bones.Select(bone => bone.Pos)];
        for (int i = 0; i < bones.Length; i++)
            _indices.Add(Names[i], i);
        // All names are indexed by now. A root gets -1; a parent that is not a bone throws.
        Parents = [.. bones.Select(bone => bone.Parent == null ? -1 : _indices[bone.Parent])];
        Shapes = [.. anatomy.Variants.Select(variant => BuildShape(variant.Key, variant.Value, anatomy))];
    }

    public string[] Names { get; }
    public int[] Parents { get; }
    public Vector3[] Joints { get; }
    public BodyShape[] Shapes { get; }
    public int Count => Names.Length;

    public int this[string name] => _indices[name];

    public Skeleton ToGame() => new(Names, Parents, [.. Joints.Select(ModelAxes.ToGame)]);

    private BodyShape BuildShape(string name, HorseAnatomy.VariantData variant, HorseAnatomy anatomy)
    {
        var scales = new Vector3[Count];
        var joints = new Vector3[Count];
        for (int i = 0; i < Count; i++)
        {
            int parent = Parents[i];
            float offset = 1;
            // Scale is inherited, but a bone's own entry replaces it and is not multiplied with
            // it. Offset counts for that bone alone.
            scales[i] = parent < 0 ? Vector3.One : scales[parent];
            if (variant.Bones.TryGetValue(Names[i], out var own))
            {
                scales[i] = own.Scale;
                offset = own.Offset;
            }

            // With the parent at height 1, its scale 0.5, an offset of 1.2 and a rest step of
            // -0.4, the joint lands at 0.76.
            joints[i] = parent < 0 ? Joints[i] : joints[parent] + scales[parent] * (Joints[i] - Joints[parent]) * offset;
        }

        // Done after the pass, so the eye scale moves no joint and reaches no child.
        foreach (var eye in anatomy.Eyes)
            scales[this[eye.Name]] *= variant.EyeScale;

        int hoof = this["foreL_hoof"], shoulder = this["foreL_upper"];
        // Puts the left fore hoof's joint at its rest height times its scale, so that the scaled
        // hoof meets the ground. For a rest height of 0.05, a scale of 0.8 and a joint at 0.11,
        // everything moves by -0.07. The shoulder ratio below needs the moved joints.
        float lift = scales[hoof].Y * Joints[hoof].Y - joints[hoof].Y;
        for (int i = 0; i < Count; i++)
            joints[i].Y += lift;

        return new BodyShape(name, [.. joints.Select(ModelAxes.ToGame)], [.. scales.Select(ModelAxes.ToGame)],
            joints[shoulder].Y / Joints[shoulder].Y, variant.ManeLength);
    }
}
