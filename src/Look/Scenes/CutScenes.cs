/*
 * Plays one cut-scene in a made-up landscape of sky, fence, stable and tree, without the farm or a
 * race. The build method yields the surroundings, then the Player component, whose OnStart loads
 * the timeline named by the state and starts it.
 */
using System.Numerics;
using Engine.Rendering;
using Engine.Scenes;
using Engine.Timeline;
using Fernhoof.Base;
using Fernhoof.Scenery;

namespace Fernhoof.Look.Scenes;

/// <summary>Cut-scenes on an open meadow: <c>--state Cut_CreateHorse --time 3</c>.</summary>
public static class CutScenes
{
    [SceneSource("cut-scene")]
    public static IEnumerable<SceneObject> build()
    {
        yield return Meadow.Eye(new Vector3(0f, 3f, 9f), Vector3.Zero, 40f);
        foreach (var part in OpenCountry.build(eWeatherStatus.Clear))
            yield return part;
        for (float x = -21f; x <= 21f; x += 3f)
            yield return OpenCountry.thing("fence", x, -9f);
        yield return OpenCountry.thing("stable", 14f, -26f, 10f);
        yield return OpenCountry.thing("tree-oak", -10f, -20f);
        // Compares the whole state, so the waiting field appears just when the state is exactly
        // one of these three names. The eight horses run from (-5, -12) to (1.3, -3.6).
        if (LookOptions.Current.State is nameof(eCutScene.Cut_Before) or nameof(eCutScene.Cut_StartIdle) or nameof(eCutScene.Cut_BeforeLeague))
        {
            // As in the starting gate: the scene stands 12 metres before the first stall, and 5 beside it.
            for (int i = 0; i < 8; i++)
                yield return OpenCountry.horse(i % 2 == 0 ? "bay" : "chestnut", (i * 0.9f) - 5f, (i * 1.2f) - 12f, 0f, "RaceIdle");
        }

        yield return new SceneObject("Player") { Components = [new Player()] };
    }

    private sealed class Player : Component
    {
        protected override void OnStart()
        {
            // The state becomes part of the template path, so it must be the exact name of a
            // cut-scene; an empty one falls back to Cut_CreateHorse.
            string name = LookOptions.Current.State is { Length: > 0 } state ? state : nameof(eCutScene.Cut_CreateHorse);
            var scene = World.Add(Templates.Build("CutScene/Action/" + name)!).GetComponent<TimelinePlayer>()!;
            // Some groups need something that the template leaves to the game: the two buildings
            // get a model, and the camera path is raised to 1.8. This is done before Play, so that
            // the first frame already has it.
            foreach (var group in scene.Groups)
            {
                switch (group.Name)
                {
                    case "OldBuilding" or "NewBuilding":
                        group.Actor!.Add(new ModelRenderer(group.Name == "OldBuilding" ? "models/barn" : "models/stable"));
                        break;
                    case "CameraPath":
                        group.Actor!.Transform.Position = new Vector3(0f, 1.8f, 0f);
                        break;
                }
            }

            scene.Play();
        }
    }
}
