/*
 * Melts the horse's cones into one solid, meshes it and reduces the mesh to three levels of
 * detail, all in the constructor. Bone weights come from the distance of each vertex to the cones
 * and are then smoothed over neighbouring vertices. The weights of the nearest level are kept,
 * because WeightsNear looks them up for things that lie on the body, while AddTo works out those
 * of the other levels when asked.
 */
using System.Numerics;
using Fernhoof.Content.Models.Shapes;

namespace Fernhoof.Content.Models.Horse;

/// <summary>The horse's skin at every level of detail, and the bone weights that all that lies on the skin copies.</summary>
public sealed class HorseBody
{
    private const int FarthestTriangles = 700;

    private readonly HorseAnatomy _anatomy;
    private readonly RoundCone[] _cones;
    private readonly HorseSkeleton _skeleton;
    /// <summary>
    /// One row for each vertex of Levels[0] and one column for each bone; the two must stay in
    /// step.
    /// </summary>
    private readonly float[][] _nearWeights;

    public HorseBody(HorseAnatomy anatomy, HorseSkeleton skeleton)
    {
        var body = anatomy.Body;
        _anatomy = anatomy;
        _cones = body.Prims;
        _skeleton = skeleton;
        Solid = Solid.Melt(_cones).Above(body.Floor);

        var collapse = new EdgeCollapse(SurfaceNets.Mesh(Solid, body.Grid), point => Importance(body.Detail, point));
        // The index in this array is the level that AddTo takes, finest first.
        Levels = [collapse.ReduceTo(body.Triangles), collapse.ReduceTo(body.TrianglesFar), collapse.ReduceTo(FarthestTriangles)];
        _nearWeights = Weigh(Levels[0], smoothing: 3);
    }

    public Solid Solid { get; }

    public TriangleMesh[] Levels { get; }

    public void AddTo(MeshBuilder mesh, int level)
    {
        var skin = Levels[level];
        var weights = level == 0 ? _nearWeights : Weigh(skin, smoothing: 1);
        mesh.Add(skin.Points.Select((point, i) => HorseParts.Vertex(Solid, point, HorsePaint.Base, BoneWeights.Strongest(weights[i]))
            .WithSoftRegions(_anatomy)), skin.Indices);
    }

    /// <summary>Weights of the skin next to a point, for whatever hugs the body.</summary>
    public BoneWeights WeightsNear(Vector3 point)
    {
        var points = Levels[0].Points;
        Span<(float Distance, int Index)> nearest = stackalloc (float, int)[4];
        // Kept sorted, nearest first, so the last entry is the one to beat. The huge starting
        // distances give way to the first vertices seen.
        nearest.Fill((float.MaxValue, 0));
        for (int i = 0; i < points.Length; i++)
        {
            float distance = Vector3.DistanceSquared(points[i], point);
            if (distance >= nearest[3].Distance)
                continue;
            // Shifts farther entries back by one until the new one fits, which drops the old last
            // entry.
            int place = 3;
            for (; place > 0 && nearest[place - 1].Distance > distance; place--)
                nearest[place] = nearest[place - 1];
            nearest[place] = (distance, i);
        }

        float[] sum = new float[_skeleton.Count];
        foreach (var (distance, index) in nearest)
        {
            // Distances are squared, so a vertex twice as far counts about a quarter. The small
            // addend prevents division by zero when the point is a vertex. The sums need not be 1,
            // as Strongest rescales them.
            for (int bone = 0; bone < sum.Length; bone++)
                sum[bone] += _nearWeights[index][bone] / (distance + 1e-5f);
        }

        return BoneWeights.Strongest(sum);
    }

    /// <summary>A point that lies less than a height above the skin, or a little below it, moved out to that height.</summary>
    public Vector3 LaidOnSkin(Vector3 point, float height)
    {
        // With a height of 0.01, a point 0.02 below the skin moves out by 0.03; one 0.1 below
        // would need 0.11 but moves only 0.05. A negative height lets a point sink that far before
        // it is moved.
        float missing = height - Solid.Distance(point);
        return missing > 0 ? point + Solid.Normal(point) * Math.Min(missing, 0.05f) : point;
    }

    private static float Importance(HorseAnatomy.DetailData[] details, Vector3 point)
    {
        // Where detail spheres overlap, the greatest factor counts, not their product.
        float most = 1;
        foreach (var detail in details)
        {
            if (Vector3.Distance(point, detail.Centre) < detail.Radius)
                most = Math.Max(most, detail.Factor);
        }

        return most;
    }

    private float[][] Weigh(TriangleMesh mesh, int smoothing)
    {
        float[][] weights = [.. mesh.Points.Select(point => ConeWeights(_cones, point, _skeleton))];
        int[][] neighbours = mesh.Neighbours();
        for (int round = 0; round < smoothing; round++)
        {
            // Each round reads only the previous round's weights, so the order of vertices does
            // not matter. Half own share and half neighbours' mean keeps a row's sum. Average
            // throws for a vertex without neighbours.
            var last = weights;
            weights = [.. last.Select((own, i) => own.Select((share, bone) => 0.5f * share + 0.5f * neighbours[i].Average(other => last[other][bone])).ToArray())];
        }

        return weights;
    }

    /// <summary>How much each cone's bone pulls a point of the skin around the cones; sums to 1.</summary>
    public static float[] ConeWeights(RoundCone[] cones, Vector3 point, HorseSkeleton skeleton)
    {
        float[] weights = new float[skeleton.Count];
        float nearest = cones.Where(cone => !cone.IsCut).Min(cone => cone.Distance(point));
        foreach (var cone in cones.Where(cone => !cone.IsCut))
        {
            // The nearest cone pulls with 1, others less the farther they lie beyond it. With
            // Blend 0.1 the reach is 0.14, so a cone 0.07 farther pulls with 0.5, squared to 0.25.
            float pull = 1 - (cone.Distance(point, out float along) - nearest) / (0.03f + 1.1f * cone.Blend);
            if (pull <= 0)
                continue;
            float tipShare = cone.TipBone == null ? 0 : along;
            Pull(cone.Bone, pull * pull * (1 - tipShare));
            if (tipShare > 0)
                Pull(cone.TipBone!, pull * pull * tipShare);
        }

        void Pull(string name, float strength)
        {
            int bone = skeleton[name];
            // The strongest pull counts rather than the sum, so a bone with many overlapping cones
            // gains nothing from their number.
            weights[bone] = Math.Max(weights[bone], strength * SideShare(name, point.Z));
        }

        // If the side shares cancel every pull, the zeros are returned as they are, since dividing
        // would give NaN.
        float sum = weights.Sum();
        return sum > 0 ? [.. weights.Select(weight => weight / sum)] : weights;
    }

    // One leg must never pull the other.
    private static float SideShare(string bone, float side)
    {
        // Left is negative Z. A left bone has its full share up to -0.025, half at 0 and none from
        // 0.025 on, so the sides blend across a narrow strip. Names without a side mark are not
        // limited.
        if (bone.Contains("L_", StringComparison.Ordinal) || bone.EndsWith("_L", StringComparison.Ordinal))
            return Math.Clamp(0.5f - side / 0.05f, 0, 1);
        if (bone.Contains("R_", StringComparison.Ordinal) || bone.EndsWith("_R", StringComparison.Ordinal))
            return Math.Clamp(0.5f + side / 0.05f, 0, 1);
        return 1;
    }
}
