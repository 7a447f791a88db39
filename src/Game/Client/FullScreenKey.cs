using Engine.Input;

namespace Fernhoof.Client;

/// <summary>F11 fills the screen, or gives the window back.</summary>
public class FullScreenKey : Component
{
    protected override void OnUpdate()
    {
        if (InputState.Current.WasPressed(Key.F11))
            OptionHelper.instance.setFullScreen(!Screen.IsFull);
    }
}
