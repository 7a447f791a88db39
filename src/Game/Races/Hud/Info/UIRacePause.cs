/*
 * Shows the pause button during a race and opens the options when it is clicked. The button is
 * hidden through the alpha and Interactable of m_canvasGroup, not by switching the object off.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>Stops the race and shows the options.</summary>
public partial class UIRacePause : Component
{
    private const float FadeSpeed = 2f;

    private CanvasGroup m_canvasGroup = null!;

    public void beginRaceCase()
    {
        // The button can be clicked from the start of the fade, before it is fully visible.
        m_canvasGroup.Interactable = true;
        StartRoutine(CoroutineHelper.coChangeValue(0f, 1f, FadeSpeed, (alpha, _) => m_canvasGroup.Alpha = alpha));
    }

    public void endRaceCase() => setInactive();

    public void setInactive()
    {
        // A fade still under way would otherwise raise the alpha again after it is set to 0.
        StopAllRoutines();
        m_canvasGroup.Alpha = 0f;
        m_canvasGroup.Interactable = false;
    }

    public void onClick() => UIRaceScene.openOptions();

    protected override void OnWake() => setInactive();

    [Template("UI/Prefab/UIRacePause")]
    private static SceneObject build()
    {
        var pause = new UIRacePause { m_canvasGroup = new CanvasGroup() };
        Button button = Ui.iconButton("Button", RectTransform.Fill(), "mark_pause", pause.onClick, eButtonLook.Calm, tip: "common_pause");
        return new("UIRacePause", new RectTransform { Pivot = new(1f, 1f), SizeDelta = new(60f) }) { Components = [pause, pause.m_canvasGroup], Children = [button] };
    }
}
