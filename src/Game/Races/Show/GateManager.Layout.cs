/*
 * Builds the start gate from one model file, with a numbered stall at each place that RaceStarter
 * gives. The controllers in the manager's list are the same objects that sit in the tree, so
 * opening the list moves what is seen.
 */
using Engine.Rendering;

namespace Fernhoof.Races;

public partial class GateManager
{
    // One stall around each place of the starter.
    [Template("Model/StartGate")]
    internal static SceneObject build()
    {
        var file = ResourceStore.Load<ModelFile>("models/start-gate")!;
        // Made into a list at once, as it is read twice; a lazy query would make other controllers
        // for the children.
        var stalls = Enumerable.Range(0, RaceStarter.Stalls).Select(i => new GateController(new ModelAnimator(file))).ToList();
        return new SceneObject("StartGate")
        {
            Components = [new GateManager { m_gates = stalls }],
            Children =
            [
                .. stalls.Select((stall, i) => new SceneObject($"Gate_{i + 1:D2}", new Transform { LocalPosition = RaceStarter.findStall(i) })
                {
                    Components = [numbered(file, i + 1), stall.m_animation, stall],
                }),
            ],
        };
    }

    private static ModelRenderer numbered(ModelFile file, int number)
    {
        // The model carries the signs of all numbers: stall 3 shows "number-3" and hides the rest.
        var stall = new ModelRenderer(file);
        foreach (string sign in file.Parts.Select(static part => part.Name).Where(static name => name.StartsWith("number-", StringComparison.Ordinal)))
            stall.ShowPart(sign, sign == $"number-{number}");
        return stall;
    }
}
