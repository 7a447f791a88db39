/*
 * Packs any number of bone shares into the four that a vertex can hold. Every way to make weights
 * for more than one bone ends in the private Strongest, which picks, orders and rescales them.
 */
using System.Numerics;

namespace Fernhoof.Content.Models;

/// <summary>How much each bone pulls a vertex: at most four, the strongest first, summing to 1.</summary>
public readonly record struct BoneWeights(byte A, byte B, byte C, byte D, Vector4 Shares)
{
    public static BoneWeights Only(int bone) => new((byte)bone, 0, 0, 0, Vector4.UnitX);

    /// <summary>
    /// When both bones are the same, the second entry overwrites the first, so that bone gets the
    /// full 1.
    /// </summary>
    public static BoneWeights Between(int from, int to, float share) => Strongest(new Dictionary<int, float>
    {
        [from] = 1 - share,
        [to] = from == to ? 1 : share,
    });

    /// <param name="shares">One number for each bone.</param>
    public static BoneWeights Strongest(float[] shares) =>
        Strongest(shares.Select((share, bone) => (share, bone)).Where(pair => pair.share > 0.004f).ToDictionary(pair => pair.bone, pair => pair.share));

    private static BoneWeights Strongest(Dictionary<int, float> shares)
    {
        // Equal shares go by the lower bone index, which keeps the result repeatable. Shares of
        // 0.5, 0.3, 0.1, 0.06 and 0.04 lose the last; the sum is 0.96, and the first becomes about
        // 0.52.
        var order = shares.OrderByDescending(pair => pair.Value).ThenBy(pair => pair.Key).Take(4).ToArray();
        float sum = order.Sum(pair => pair.Value);
        byte Bone(int i) => i < order.Length ? (byte)order[i].Key : (byte)0;
        float Share(int i) => i < order.Length ? order[i].Value / sum : 0;
        return new BoneWeights(Bone(0), Bone(1), Bone(2), Bone(3), new Vector4(Share(0), Share(1), Share(2), Share(3)));
    }
}
