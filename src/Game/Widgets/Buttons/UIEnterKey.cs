using Engine.Input;

namespace Fernhoof.Widgets;

/// <summary>Lets the Enter key press the button of its object, whenever the pointer could.</summary>
public class UIEnterKey : Component
{
    /// <summary>A window that has just closed lies open until the end of the frame. The pointer acts before, a key may not.</summary>
    private bool isLeaving => Owner.GetComponentInParent<UIWindow>() is { isClosing: true };

    protected override void OnUpdate()
    {
        if (InputState.Current.WasPressed(Key.Enter) && !isLeaving && GetComponent<Button>() is { Answers: true } button && TouchFinder.IsInReach(Owner))
            button.Click();
    }
}
