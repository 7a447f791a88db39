/*
 * Checks that a horse's mesh is replaced just by one that fits its skeleton, and that bone numbers
 * are translated when the order of the bones differs. The three models are built from bone names
 * alone, with a single vertex each.
 */
using System.Numerics;
using Engine.Animation.Skeletal;
using Engine.Hosting;
using Engine.Objects;
using Engine.Rendering;
using Engine.Resources;
using Fernhoof.Races;

namespace Fernhoof.Tests;

public class CostumeTests
{
    [Test]
    public void aCostumeHangsOnTheSameBonesOrIsRefused()
    {
        using var host = new HeadlessHost();
        var model = new RaceHorseModel();
        // cloth has the horse's bones in another order, while stranger lacks "back".
        ModelRenderer horse = build(["root", "back", "leg"]), cloth = build(["root", "leg", "back"]), stranger = build(["root", "leg"]);
        host.World.Add(new SceneObject("Horse") { Components = [horse, model] });
        SkinnedMesh body = horse.FindMesh("all")!;
        ModelPart before = body.Mesh;

        model.ReplaceSMR(body, stranger.FindMesh("all")!);
        SkinnedMesh unbound = cloth.FindMesh("all")!;
        // One bind pose for three bones, so this mesh must be refused although its bone names fit.
        unbound.BindPoses = [Vector3.Zero];
        model.ReplaceSMR(body, unbound);
        Assert.That(body.Mesh, Is.SameAs(before), "a mesh with other bones was put on");

        model.ApplyPrefabCostume(body, cloth.FindMesh("all")!);
        // The vertex hangs on bone 1, which is "leg" in cloth; the horse has "leg" at 2, so the
        // number must change with the mesh.
        Assert.That(body.Mesh.Levels[0].BoneIds, Is.EqualTo(new byte[] { 2 }), "the vertex on the leg hangs elsewhere");
        Assert.That(model.BuildBonesArray("back"), Is.EqualTo(new[] { "back", "leg" }));
    }

    /// <summary>One vertex, on the second bone.</summary>
    private static ModelRenderer build(string[] bones) => new(new ModelFile
    {
        Name = "sample",
        Skeleton = new Skeleton(bones, [.. Enumerable.Range(-1, bones.Length)], new Vector3[bones.Length]),
        Parts = [new ModelPart("all", [new ModelMesh { Positions = [default], Normals = [default], Colours = new byte[4], Indices = [], BoneIds = [1], BoneWeights = [Vector4.UnitX] }])],
    });
}
