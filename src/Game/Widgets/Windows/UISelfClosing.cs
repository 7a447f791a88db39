using Engine.Input;

namespace Fernhoof.Widgets;

/// <summary>
/// Closes its window after a look, once nothing is left to do there. Each touch begins the look anew, and another window
/// over this one interrupts it.
/// </summary>
/// <param name="window">What closes.</param>
/// <param name="findLookTime">Seconds; null while there is something to do.</param>
public class UISelfClosing(UIWindow window, Func<float?> findLookTime) : Component
{
    /// <summary>A touch that was meant for the window must not hit what comes into view: its closing takes a third of this.</summary>
    private const float Rest = 0.5f;

    private float m_seen;

    protected override void OnUpdate()
    {
        float? lookTime = isFree() ? findLookTime() : null;
        m_seen = lookTime is null ? 0f : m_seen + Time.UnscaledDelta;
        if (lookTime is null || m_seen < lookTime)
            return;

        window.onClose();
        UIScene.instance()?.rest(Rest);
    }

    private bool isFree() => !InputState.Current.WasTouched && !window.isClosing && AndroidBackButton.instance.isFree
        && UIHelper.instance.windowHelper.getCurrentWindow() == window;
}
