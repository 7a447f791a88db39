/*
 * Builds the farm horse as one scene object whose components are wired to each other here, with
 * the camera mount and the icon as children that move along with it.
 */
using System.Numerics;
using Engine.Behaviour;
using Engine.Navigation;

namespace Fernhoof.Farm;

public partial class FarmHorse
{
    [Template("Model/FarmHorse")]
    internal static SceneObject build()
    {
        var front = new SceneObject("FrontCamera", new Transform { LocalPosition = new Vector3(0.5f, 1.7f, 3.4f) });
        // 188 is a half turn, back towards the horse, plus 8 degrees for standing 0.5 aside at 3.4
        // ahead: atan(0.5 / 3.4) is about 8.4.
        front.Transform.LocalEuler = new Vector3(2f, 188f, 0f);
        var icon = new SceneObject("EventIcon", new Transform { LocalPosition = new Vector3(0f, 2.6f, 0.45f) });
        var agent = new PathAgent { TurnSpeed = 85f, TurnRadius = 1.6f, Radius = 0.33f, Reach = (1.5f, 0.9f) };
        // Patrol and horse must share this agent: FarmHorse.walk sets the speed on it and the
        // target through the patrol.
        var patrol = new HorsePatrol { m_agent = agent };
        var tree = new BehaviourTree();
        FarmHorseLife.plan(tree);
        return new SceneObject("FarmHorse")
        {
            Components =
            [
                new FarmHorse { m_frontCamera = front, m_eventIconDummy = icon, m_agent = agent, m_patrol = patrol, m_tree = tree },
                agent, patrol, tree,
            ],
            Children = [front, icon],
        };
    }
}
