/*
 * Moves its object to the pointer once in initialize and then in OnUpdate while the button is
 * down; the first update that finds it up disposes of the object.
 */
using Engine.Input;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>Follows the pointer until its button is let go, and then goes away.</summary>
public class UIDragItem : PoolObject
{
    public virtual void initialize()
    {
        // The parent comes first, since LocalPosition is measured from it.
        UIHelper.setParent(UIHelper.instance.mainSafeArea, Owner, SetParentOption.notFullAndReset());
        Transform.LocalPosition = getCanvasMousePosition();
    }

    protected override void OnUpdate()
    {
        if (InputState.Current.IsDown())
            Transform.LocalPosition = getCanvasMousePosition();
        else
            Dispose();
    }

    /// <summary>
    /// Without a main canvas the object stays where it is.
    /// </summary>
    private System.Numerics.Vector3 getCanvasMousePosition() => UIHelper.instance.mainCanvas is { } canvas
        ? UIHelper.screenToCanvasPosition(canvas.Rect(), InputState.Current.Pointer)
        : Transform.LocalPosition;
}
