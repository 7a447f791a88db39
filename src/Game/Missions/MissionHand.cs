using System.Numerics;
using Engine.Input;
using Fernhoof.Widgets;

namespace Fernhoof.Missions;

/// <summary>
/// Points at what a mission asks for, wherever the player was led: at each touch on the way, until he goes another one.
/// It outlives the change of scene that may lie between.
/// </summary>
public class MissionHand : Component
{
    /// <summary>Seconds that the next place may take to show up.</summary>
    private const float Patience = 12f;

    private const float CheckTime = 0.2f;

    /// <summary>Where on a button the finger tip rests, from its lower left corner: clear of the words and the price.</summary>
    private static readonly Vector2 s_touch = new(0.82f, 0.3f);

    private eMission m_mission;
    private int m_target;
    private UIMissionGoal? m_goal;
    private UIClickHand? m_hand;
    private float m_missing;
    private float m_untilCheck;

    /// <summary>What it points at now.</summary>
    public UIMissionGoal? goal => m_goal.OrNull();

    /// <param name="mission">What is to be done.</param>
    /// <param name="target">The first value of the mission's row.</param>
    public static void point(eMission mission, int target)
    {
        World world = World.Current;
        world.FindComponent<MissionHand>()?.Owner.Destroy();
        var guide = new SceneObject("MissionHand") { Components = [new MissionHand { m_mission = mission, m_target = target }] };
        world.Add(guide);
        World.KeepOnSceneChange(guide);
    }

    /// <summary>A mission is done: nobody is sent there any more.</summary>
    public static void end(eMission mission)
    {
        if (World.Current.FindComponent<MissionHand>() is { } hand && hand.m_mission == mission)
            hand.Owner.Destroy();
    }

    protected override void OnUpdate()
    {
        if (InputState.Current.WasPressed())
            follow();

        m_untilCheck -= Time.UnscaledDelta;
        if (m_untilCheck > 0f)
            return;

        m_untilCheck = CheckTime;
        show(findGoal());
        m_missing = goal is null ? m_missing + CheckTime : 0f;
        if (m_missing > Patience || UITutorialManager.orNull?.isRunning() == true)
            Owner.Destroy();
    }

    protected override void OnDestroyed() => m_hand.OrNull()?.Owner.Destroy();

    /// <summary>Who touches something else knows his way.</summary>
    private void follow()
    {
        if (goal is not { } pointed)
            return;

        if (World.Canvases.Pointer.FindTarget(InputState.Current.Pointer)?.IsPartOf(pointed.Owner.Parent!) == true)
            m_missing = Patience * 0.7f;
        else
            Owner.Destroy();
    }

    private UIMissionGoal? findGoal() => World.FindComponents<UIMissionGoal>()
        .Where(each => each.m_missions.Contains(m_mission) && each.m_suits(m_target) && each.isInReach())
        .MaxBy(static each => each.m_step);

    private void show(UIMissionGoal? found)
    {
        if (found is null || UIHelper.instance.mainSafeAreaTutorial is not { } layer)
        {
            m_hand.OrNull()?.setActive(false);
            m_goal = null;
            return;
        }

        Rect button = found.Rect().Rect;
        Vector3 place = found.Rect().TransformPoint(new(button.Min + (button.Size * s_touch), 0f));
        bool isNew = !ReferenceEquals(found, m_goal) || !m_hand.IsAlive();
        if (!m_hand.IsAlive())
            m_hand = UIClickHand.create(layer, place, UIClickHand.eDir.Left, UIClickHand.eMotion.Toggle);
        m_goal = found;
        if (m_hand is not { } hand)
            return;

        hand.Transform.Position = place;
        if (isNew)
            hand.setActive(true);
    }
}
