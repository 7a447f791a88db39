using Engine.Input;

namespace Fernhoof;

/// <summary>Follows the pointer until its button is let go, and then goes away.</summary>
public class UIDragItem : PoolObject
{
    public virtual void initialize()
    {
        UIHelper.setParent(UIHelper.instance.mainSafeArea, Owner, SetParentOption.notFullAndReset());
        follow();
    }

    protected override void OnUpdate()
    {
        if (InputState.Current.IsDown())
            follow();
        else
            Dispose();
    }

    private void follow()
    {
        if (UIHelper.instance.mainCanvas is { } canvas)
            Transform.LocalPosition = UIHelper.screenToCanvasPosition(canvas.Rect(), InputState.Current.Pointer);
    }
}
