/*
 * Builds the bare runner: a collider body and two marker objects under a root whose RaceHorse
 * component holds the markers. The visible horse comes later, through loadModel.
 */
using System.Numerics;
using Engine.Physics;

namespace Fernhoof.Races;

public partial class RaceHorse
{
    [Template("Model/RaceHorse")]
    internal static SceneObject build()
    {
        // Raised by 1, so the box of height 2 reaches from 0 to 2.
        var body = new SceneObject("Body", new Transform { LocalPosition = Vector3.UnitY })
        {
            Tag = ColliderTag,
            Components = [new BoxCollider { Size = new Vector3(Width, 2f, Length) }],
        };
        var indicator = new SceneObject("Indicator", new Transform { LocalPosition = new Vector3(0f, 3f, 0f) });
        var cutScene = new SceneObject("CutScenePos");
        return new SceneObject("RaceHorse")
        {
            Components = [new RaceHorse { m_indicator = indicator, m_cutScenePos = cutScene }],
            Children = [body, indicator, cutScene],
        };
    }
}
