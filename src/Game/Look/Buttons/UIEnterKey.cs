using Engine.Input;

namespace Fernhoof;

/// <summary>Lets the Enter key press the button of its object, whenever the pointer could.</summary>
public class UIEnterKey : Component
{
    protected override void OnUpdate()
    {
        if (InputState.Current.WasPressed(Key.Enter) && GetComponent<Button>() is { Answers: true } button && isInReach())
            button.Click();
    }

    private bool isInReach()
    {
        SceneObject? hit = World.Canvases.Pointer.FindTarget(TouchFinder.PointOn(Owner));
        while (hit is not null && hit != Owner)
            hit = hit.Parent;
        return hit is not null;
    }
}
