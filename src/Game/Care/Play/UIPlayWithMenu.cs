/*
 * Fetches the state of the tricks in one request and gives each button its own entry.
 */
using Fernhoof.Client;

namespace Fernhoof.Care;

/// <summary>The tricks that a horse can be asked for.</summary>
public class UIPlayWithMenu : Component
{
    public List<UIPlayWithButton> m_playWithButtons = [];

    public void initialize() => requestGetPlayWith();

    private void requestGetPlayWith()
    {
        if (GameServer.getInstance().request<S2C_GetPlayWith>(new C2S_GetPlayWith()) is not { isSuccess: true } answer)
            return;

        // A button whose trick is not in the answer gets null and sets only its name.
        foreach (UIPlayWithButton button in m_playWithButtons)
            button.initialize(answer.playWiths.find(button.playWithId));
    }
}
