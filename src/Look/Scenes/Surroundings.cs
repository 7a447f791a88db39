/*
 * Builds two views of the scenery without starting a game: the farm with three horses, and the
 * race course with a field of six. Each method yields a camera first, then the surroundings, the
 * buildings or the course, and the horses last. Nothing is shared between the two but the horse
 * model they both load.
 */
using System.Numerics;
using Engine.Scenes;
using Fernhoof.Home;
using Fernhoof.Scenery;

namespace Fernhoof.Look.Scenes;

/// <summary>The farm and the race course without their games.</summary>
public static class Surroundings
{
    [SceneSource("farm-scenery")]
    public static IEnumerable<SceneObject> buildFarm()
    {
        yield return Meadow.Eye(new Vector3(4f, 7f, -21f), new Vector3(0f, 1.5f, 4f), 42f);
        foreach (var each in Meadow.Surroundings())
            yield return each;
        yield return FarmScenery.build();
        // Placed at the spots FarmScenery keeps, so the houses move along when those change.
        yield return SceneryPiece.place("stable", FarmScenery.s_stablePlace.X, FarmScenery.s_stablePlace.Z, 180f, fineUpTo: 60f);
        yield return SceneryPiece.place("training-house", FarmScenery.s_trainingPlace.X, FarmScenery.s_trainingPlace.Z, 180f, fineUpTo: 60f);
        var model = ResourceStore.Load<ModelFile>("models/horse")!;
        yield return Meadow.Horse(model, "coat/bay", new Vector3(-3f, 0f, -4f), 60f);
        yield return Meadow.Horse(model, "coat/palomino", new Vector3(4f, 0f, 0f), -60f, "EatingGrass");
        yield return Meadow.Horse(model, "coat/pinto", new Vector3(-8f, 0f, 4f), 100f, "FastWalk");
    }

    [SceneSource("course-scenery")]
    public static IEnumerable<SceneObject> buildCourse()
    {
        yield return Meadow.Eye(new Vector3(212f, 4f, -92f), new Vector3(244f, 3f, -128f), 55f);
        // The piece named "Ground" is left out here, though the farm keeps it. The match is by
        // name, so renaming that piece would bring it back.
        foreach (var each in Meadow.Surroundings().Where(each => each.Name != "Ground"))
            yield return each;
        yield return Courses.Scenery(1);
        var model = ResourceStore.Load<ModelFile>("models/horse")!;
        for (int i = 0; i < 6; i++)
        {
            // Each horse stands 3.1 further back in x than the last. In z, i * 5 % 7 gives 0, 5,
            // 3, 1, 6, 4, so no two share a lane and the field looks uneven; the fifth horse
            // stands at z = -103 - 6 * 1.3 = -110.8. The model needs at least six looks.
            yield return Meadow.Horse(model, model.Looks[i].Name, new Vector3(232f - (i * 3.1f), 0f, -103f - (i * 5 % 7 * 1.3f)), 90f, "RaceFastRun",
                "saddle", "head", "jockey");
        }
    }
}
