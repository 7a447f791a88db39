/*
 * Builds the horse's object for two templates that differ only in name, with nose and jockey as
 * children.
 */
using System.Numerics;
using Engine.Rendering;

namespace Fernhoof.Races;

public partial class RaceHorseModel
{
    // Metres from the middle of the horse to its nose.
    private const float NoseLength = 1.42f;

    [Template("Model/RaceHorseModelAI")]
    internal static SceneObject buildRunner() => build("RaceHorseModelAI");

    [Template("Model/RaceHorseModelFarm")]
    internal static SceneObject buildPosed() => build("RaceHorseModelFarm");

    private static SceneObject build(string name)
    {
        var file = ResourceStore.Load<ModelFile>("models/horse")!;
        var nose = new SceneObject("GoalDummy", new Transform { LocalPosition = new Vector3(0f, 1.5f, NoseLength) });
        var jockey = new RaceJockeyModel();
        // Both fields start as null and are read without a check, so they are set here.
        var horse = new RaceHorseModel { m_goalDummy = nose, m_Jokey = jockey };
        // As a child, the nose carries goalDummyPosition along with the horse; OnWake fetches the
        // RagDoll from these components.
        var built = new SceneObject(name) { Components = [new ModelRenderer(file), new ModelAnimator(file), new RagDoll(), horse, new MyFootstepSounds()], Children = [nose, new SceneObject("Jockey") { Components = [jockey] }] };
        return built;
    }
}
