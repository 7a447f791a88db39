using Engine.Input;

namespace Fernhoof.Widgets;

/// <summary>Lets the Enter key press the button of its object, whenever the pointer could.</summary>
public class UIEnterKey : Component
{
    protected override void OnUpdate()
    {
        if (InputState.Current.WasPressed(Key.Enter) && GetComponent<Button>() is { Answers: true } button && TouchFinder.IsInReach(Owner))
            button.Click();
    }
}
