using System.Numerics;

namespace Fernhoof.Widgets;

/// <summary>A short glow where the player touches the screen; one at a time.</summary>
public partial class UITouchEffect : PoolObject
{
    private const float ShowTime = 0.5f;

    public static UITouchEffect? create()
    {
        if (GameResourceHelper.spawn<UITouchEffect>(eResource.UITouchEffect) is not { } effect)
            return null;

        UIHelper.setParent(UIHelper.instance.mainCanvas?.Owner, effect, SetParentOption.notFullAndReset());
        effect.Owner.SetActive(false);
        return effect;
    }

    /// <param name="screenPosition">Pixels from the lower left.</param>
    public void play(Vector2 screenPosition)
    {
        if (Owner.ActiveSelf || UIHelper.instance.mainCanvas is not { } canvas)
            return;

        Transform.LocalPosition = UIHelper.screenToCanvasPosition(canvas.Rect(), screenPosition);
        Owner.SetActive(true);
        After(ShowTime, () => Owner.SetActive(false));
    }
}
