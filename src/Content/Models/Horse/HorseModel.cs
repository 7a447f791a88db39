/*
 * Loads the anatomy and assembles the finished horse model from it, with its meshes, clips,
 * contact points, shader text and paint. The skeleton comes first because body, hair and parts
 * take their bones from it, and the body comes before hair and parts because both are given it.
 * Part then runs each mesh recipe once for each level of detail, from the finest, 0, to the
 * coarsest. Looks and surface need only the anatomy, and the surface also the handwritten shader.
 */
using System.Numerics;

namespace Fernhoof.Content.Models.Horse;

/// <summary>Puts the horse together: one file with body, hair, tack, jockey, coats and all moves.</summary>
public static class HorseModel
{
    /// <summary>
    /// HorseParts prepares its simplified meshes for exactly the levels 0, 1 and 2, so a higher
    /// number here needs another entry there.
    /// </summary>
    private const int Levels = 3;

    /// <summary>
    /// Build picks these by position, so the order matters. ModelStep lists the same names as
    /// inputs of its horse step, so a new data file belongs here too.
    /// </summary>
    public static readonly string[] Sources = ["horse-anatomy.json", "horse-gaits.json", "horse-moves.json", "horse-surface.glsl"];

    /// <param name="folder">Folder of the <see cref="Sources"/>.</param>
    public static ModelFile Build(string folder)
    {
        var anatomy = HorseAnatomy.Load(Path.Combine(folder, Sources[0]));
        var skeleton = new HorseSkeleton(anatomy);
        var body = new HorseBody(anatomy, skeleton);
        var hair = new HorseHair(anatomy, skeleton, body);
        var parts = new HorseParts(anatomy, skeleton, body);
        return new ModelFile
        {
            Name = "horse",
            Skeleton = skeleton.ToGame(),
            Shapes = skeleton.Shapes,
            Parts =
            [
                Part("body", (mesh, level) =>
                {
                    body.AddTo(mesh, level);
                    hair.AddEars(mesh, level);
                    // The eyes can share the mesh with the skin and ears because AddEyes counts
                    // its indices from the vertices that are already there.
                    parts.AddEyes(mesh, level);
                }),
                Part("hair", hair.AddHair),
                Part("head", (mesh, level) => parts.AddTack(mesh, "head", level)),
                Part("saddle", (mesh, level) => parts.AddTack(mesh, "saddle", level)),
                Part("wrap", (mesh, level) => parts.AddTack(mesh, "wrap", level)),
                Part("head1", (mesh, level) =>
                {
                    // This part repeats the plain head tack and adds its own, whereas "wrap1"
                    // holds only its own pieces.
                    parts.AddTack(mesh, "head", level);
                    parts.AddTack(mesh, "head1", level);
                }),
                Part("wrap1", (mesh, level) => parts.AddTack(mesh, "wrap1", level)),
                Part("jockey", parts.AddJockey),
            ],
            Clips = new HorseClips(Path.Combine(folder, Sources[1]), skeleton).Build(Path.Combine(folder, Sources[2])),
            Soles = [.. Soles(skeleton)],
            Surface = HorseSurface.Write(anatomy, File.ReadAllText(Path.Combine(folder, Sources[3]))),
            PaintNames = Enum.GetNames<HorsePaint>(),
            DefaultPaint = HorseLooks.Default(anatomy),
            Looks = HorseLooks.All(anatomy),
        };
    }

    /// <summary>
    /// Every level starts with an empty builder, so a recipe must add all it needs each time. A
    /// recipe may add nothing at a level, and the part still keeps its place in the list of levels.
    /// </summary>
    private static ModelPart Part(string name, Action<MeshBuilder, int> build) => new(name,
    [
        .. Enumerable.Range(0, Levels).Select(level =>
        {
            var mesh = new MeshBuilder();
            build(mesh, level);
            return mesh.Finish();
        }),
    ]);

    // The toe and the heel of each hoof.
    private static IEnumerable<ContactPoint> Soles(HorseSkeleton skeleton) =>
        from name in skeleton.Names
        where name.EndsWith("_hoof", StringComparison.Ordinal)
        from ahead in new[] { -0.045f, 0.09f }
        let joint = skeleton.Joints[skeleton[name]]
        select new ContactPoint(name, skeleton[name], ModelAxes.ToGame(new Vector3(joint.X + ahead, 0, joint.Z)));
}
