using System.Numerics;

namespace Fernhoof.Widgets;

/// <summary>A hand that points at what to touch.</summary>
public partial class UIClickHand : Component
{
    private SceneObject m_icons = null!;
    private StateAnimator m_animator = null!;

    public enum eDir
    {
        Left,
        Right,
    }

    /// <summary>Taps, keeps pressing, or rests. The animator has a state of each name.</summary>
    public enum eMotion
    {
        Toggle,
        Maintain,
        Idle,
    }

    public eMotion defaultMotion { private get; set; }

    /// <param name="parent">What it belongs to.</param>
    /// <param name="position">In the world of the interface.</param>
    /// <param name="dir">Where it points.</param>
    /// <param name="defaultMotion">What it does when it is shown.</param>
    public static UIClickHand? create(SceneObject parent, Vector3 position, eDir dir, eMotion defaultMotion)
    {
        if (GameResourceHelper.getInstance().instantateNotPool<UIClickHand>((int)eResource.UIClickHand) is not { } hand)
            return null;

        UIHelper.setParent(parent, hand, SetParentOption.notFullAndReset());
        hand.Transform.Position = position;
        hand.setDir(dir);
        hand.defaultMotion = defaultMotion;
        return hand;
    }

    public void setDir(eDir dir) => m_icons.Transform.LocalScale = new(dir == eDir.Right ? -1f : 1f, 1f, 1f);

    public void play(eMotion motion) => m_animator.Play(motion.ToString());

    public void setActive(bool isActive)
    {
        Owner.SetActive(isActive);
        if (isActive)
            play(defaultMotion);
    }
}
