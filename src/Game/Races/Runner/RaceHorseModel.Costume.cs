using System.Diagnostics;
using Engine.Rendering;

namespace Fernhoof.Races;

// Wears parts of other models that have the same bones, in whatever order.
public partial class RaceHorseModel
{
    private readonly Dictionary<string, int> allBones = [];

    public void ApplyPrefabCostume(SkinnedMesh host, SkinnedMesh costume) => ApplyNewSMR(host, costume);

    public void ReplaceSMR(SkinnedMesh host, SkinnedMesh newMesh) => ApplyNewSMR(host, newMesh);

    /// <summary>Gives the target the bones of the other mesh, as far as they are found at or below a bone of this model.</summary>
    public void ReplaceBones(SkinnedMesh origin, SkinnedMesh target, string skeletonRoot)
    {
        foreach (string bone in BuildBonesArray(skeletonRoot))
            allBones.TryAdd(bone, allBones.Count);
        target.Bones = [.. origin.Bones.Where(allBones.ContainsKey)];
    }

    /// <summary>The bone and all below it, each before its children; nothing for an unknown one.</summary>
    public IReadOnlyList<string> BuildBonesArray(string root)
    {
        var bones = new List<string>();
        if (m_renderer?.Model.Skeleton is { } skeleton && skeleton.Find(root) is >= 0 and var first)
            collect(first);
        return bones;

        void collect(int bone)
        {
            bones.Add(skeleton.Names[bone]);
            for (int i = bone + 1; i < skeleton.Count; i++)
            {
                if (skeleton.Parents[i] == bone)
                    collect(i);
            }
        }
    }

    /// <summary>Changes nothing when the two do not hang on the same bones.</summary>
    private static void ApplyNewSMR(SkinnedMesh host, SkinnedMesh newMesh)
    {
        if (!isCompatible(host, newMesh))
            return;

        long start = Stopwatch.GetTimestamp();
        int[] order = [.. newMesh.Bones.Select(bone => findBone(host, bone))];
        host.Mesh = new ModelPart(newMesh.Name, [.. newMesh.Mesh.Levels.Select(level => hang(level, order))]);
        host.Material = newMesh.Material;
        Log.Trace($"Generating character took: {Stopwatch.GetElapsedTime(start).TotalMilliseconds:0} ms");
    }

    private static bool isCompatible(SkinnedMesh host, SkinnedMesh newMesh)
    {
        if (newMesh.Bones.Count < host.Bones.Count)
        {
            foreach (string bone in host.Bones.Where(bone => findBone(newMesh, bone) < 0))
                Log.Error($"Bone {bone} not found !");
        }

        var (what, own, other) = host.Bones.Count != newMesh.Bones.Count
            ? ("Bone#", host.Bones.Count, newMesh.Bones.Count)
            : ("Bindposes#", host.BindPoses.Count, newMesh.BindPoses.Count);
        if (own == other)
            return true;

        Log.Trace($"{what}:: dest smr : {own} src smr : {other}");
        Log.Error(" Skinned Mesh you are trying to replace has different number of bindposes. !!");
        return false;
    }

    private static int findBone(SkinnedMesh mesh, string name)
    {
        for (int i = 0; i < mesh.Bones.Count; i++)
        {
            if (mesh.Bones[i].Equals(name, StringComparison.OrdinalIgnoreCase))
                return i;
        }

        return -1;
    }

    /// <summary>The same mesh on the host's bones. A bone that the host lacks under that name keeps its number.</summary>
    private static ModelMesh hang(ModelMesh mesh, int[] order) => new()
    {
        Positions = mesh.Positions,
        Normals = mesh.Normals,
        Colours = mesh.Colours,
        TexCoords = mesh.TexCoords,
        HairRoots = mesh.HairRoots,
        BoneWeights = mesh.BoneWeights,
        Indices = mesh.Indices,
        BoneIds = [.. mesh.BoneIds.Select(id => id < order.Length && order[id] >= 0 ? (byte)order[id] : id)],
    };
}
