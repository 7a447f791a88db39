/*
 * Builds the behaviour tree a farm horse lives by. plan puts a HorseRandomSelector at the root,
 * and its children are sequences of finding a place, going there and holding an animation. The
 * tasks hand data on through shared tree variables: a find task writes Target, the walk after it
 * reads it, and AnimationLength tells a wait how long to last. HorseStatus can force a child by
 * its index, whatever the weights say.
 */
using System.Numerics;
using Engine.Behaviour;
using Fernhoof.Horses;

namespace Fernhoof.Farm;

/// <summary>
/// How a farm horse spends its day. No behaviour keeps it on one spot for longer than about half a minute.
/// </summary>
public sealed class FarmHorseLife
{
    /// <summary>
    /// Idle stands here twice, so in a random order it comes first in 2 of 8 cases, each other
    /// gesture in 1 of 8.
    /// </summary>
    private static readonly eHorseAnimation[] s_gestures =
    [
        eHorseAnimation.Idle, eHorseAnimation.Idle, eHorseAnimation.HeadShake, eHorseAnimation.LookLeft, eHorseAnimation.LookRight,
        eHorseAnimation.TailShake, eHorseAnimation.BodyLick, eHorseAnimation.ScrapingFrontLeg,
    ];

    private readonly SharedValue<Vector3> m_target;
    private readonly SharedValue<Vector3> m_friend;
    private readonly SharedValue<float> m_length;
    private readonly SharedValue<int> m_status;

    private FarmHorseLife(BehaviourTree tree)
    {
        m_target = tree.Variable<Vector3>("Target");
        m_friend = tree.Variable<Vector3>("Friend");
        m_length = tree.Variable("AnimationLength", 1f);
        m_status = tree.Variable<int>("HorseStatus");
    }

    public static void plan(BehaviourTree tree) => tree.Root = new FarmHorseLife(tree).build();

    /// <summary>
    /// The order of the list is a rule: HorseRandomSelector uses 0 for horses that stay, and
    /// returns status 1, Photo or Cancel as the child index itself, so new parts belong at the end.
    /// Parts of weight 0 are left out of the draw and run only by status. The weights are relative
    /// and add up to 82, so grazing is drawn in 34 of 82 cases, about 41%.
    /// </summary>
    private HorseRandomSelector build()
    {
        (float Weight, BehaviourTask Task)[] day =
        [
            (4f, gesture()),
            (0f, stroll()),
            (18f, stroll()),
            (0f, comeForPhoto()),
            (0f, leavePhoto()),
            (34f, graze()),
            (9f, gallop()),
            (8f, doze()),
            (9f, greet()),
        ];
        return new HorseRandomSelector
        {
            horseStatus = m_status,
            horseRandom = [.. day.Select(part => part.Weight)],
            Children = [.. day.Select(part => part.Task)],
        };
    }

    /// <summary>
    /// The wait shares m_length with the animation tasks, so it must come after the selector that
    /// starts one.
    /// </summary>
    private Sequence gesture() => new()
    {
        Children = [new HorsePrioritySelector { Children = [.. s_gestures.Select(animate)] }, new WaitTask { Seconds = m_length }],
    };

    private Sequence stroll() => new() { Children = [findSpot(), walk(1.55f), gesture()] };

    /// <summary>A few steps between two mouthfuls.</summary>
    private Sequence graze() => new()
    {
        Children =
        [
            findSpot(within: 9f), walk(1.3f), .. stay(eHorseAnimation.EatingGrass, 6f, 12f),
            findSpot(within: 3.5f), walk(0.9f), .. stay(eHorseAnimation.EatingGrass, 5f, 12f),
        ],
    };

    /// <summary>
    /// Each run needs a findSpot of its own, because a walk forgets its target.
    /// </summary>
    private Sequence gallop() => new()
    {
        Children = [findSpot(), run(), findSpot(), run(), gesture()],
    };

    private Sequence doze() => new() { Children = [findSpot(within: 6f), walk(1.1f), .. stay(eHorseAnimation.StandingSleep, 10f, 22f), gesture()] };

    /// <summary>
    /// Without a standing horse nearer than 16 the first task fails, and the sequence ends before a
    /// step is made. Otherwise Target lies 3 from the friend, on this horse's side, and Friend is
    /// kept apart for the turn towards it.
    /// </summary>
    private Sequence greet() => new()
    {
        Children =
        [
            new HorseFindFriend { target = m_target, friend = m_friend }, walk(1.55f),
            new HorseRotateTarget { target = m_friend, fadeSpeed = 0.4f }, .. stay(eHorseAnimation.HeadUp, 1.5f, 3f), gesture(),
        ],
    };

    /// <summary>
    /// The photo place is read when the task runs, not when the tree is built; without one the
    /// target is the origin.
    /// </summary>
    private Sequence comeForPhoto() => new()
    {
        Children =
        [
            new FixedTarget(static () => FarmHelper.instance.targetPhotoPosition?.Transform.Position ?? Vector3.Zero) { target = m_target },
            new HorseMoveTarget
            {
                target = m_target, speed = 3.4f,
                eAnimaitionFront = eHorseAnimation.Run, eAnimaitionLeft = eHorseAnimation.LeftRun, eAnimaitionRight = eHorseAnimation.RightRun,
            },
            new HorsePrioritySelector { Children = [animate(eHorseAnimation.Pose1), animate(eHorseAnimation.Pose2), animate(eHorseAnimation.Idle)] },
            new WaitTask { Seconds = m_length },
        ],
    };

    /// <summary>
    /// The status is cleared first; as long as it is Cancel, the selector would choose this child
    /// again.
    /// </summary>
    private Sequence leavePhoto() => new()
    {
        Children = [new HorseSetStatus(FarmHorse.HorseCameraStatus.None) { horseStatus = m_status }, findSpot(), walk(1.55f)],
    };

    /// <summary>
    /// Above 0, within is half the side of a square around the horse, so 9 reaches up to about 12.7
    /// at a corner. After 12 unfit places the task fails, and its sequence with it.
    /// </summary>
    private HorseFindSpot findSpot(float within = 0f) => new() { target = m_target, within = within };

    private HorseMoveRandomTarget walk(float speed) => new() { target = m_target, speed = speed };

    private HorseMoveRandomTarget run() => new()
    {
        target = m_target, speed = 5.6f,
        eAnimaitionFront = eHorseAnimation.Run, eAnimaitionLeft = eHorseAnimation.LeftRun, eAnimaitionRight = eHorseAnimation.RightRun,
    };

    private HorseSetAnimation animate(eHorseAnimation animation) => new(animation) { waitAnmationTime = m_length };

    /// <summary>
    /// Holds the animation for a time between the two bounds instead of m_length, so grazing or
    /// sleeping isn't tied to the length of a gesture.
    /// </summary>
    private static BehaviourTask[] stay(eHorseAnimation animation, float atLeast, float atMost) =>
        [new HorseSetAnimation(animation), new WaitTask { Seconds = new SharedValue<float>(atLeast), AtMost = atMost }];
}
