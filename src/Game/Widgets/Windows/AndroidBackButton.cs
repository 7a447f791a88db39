using Engine.Input;

namespace Fernhoof.Widgets;

/// <summary>
/// The back key, Escape: closes the window on top, or goes back in the scene. It acts at most twice a second, in real
/// time, and never while input is blocked.
/// </summary>
public class AndroidBackButton : MonoSingleton<AndroidBackButton>, IBackKeyHandler
{
    private const float ReadyTime = 0.5f;

    private readonly UpdateTimer m_readyTimer = new();
    private bool m_ready;

    /// <summary>Until something that can be closed is there, the key rests.</summary>
    public bool isBlock { get; set; } = true;

    /// <summary>The player has the word: nothing loads, moves by itself or teaches him.</summary>
    public bool isFree => !isBlock && UIScene.instance() is not { isBlocked: true } && !isTutorialRunning() && !UISceneLoader.IsLoading;

    /// <summary>The key rests for a moment.</summary>
    public void resetReady()
    {
        m_ready = false;
        m_readyTimer.initialize(ReadyTime);
    }

    public void activeReady() => m_ready = true;

    public void back()
    {
        if (!isFree)
            return;
        if (!UIHelper.instance.backWindow())
            UIScene.instance()?.back();
    }

    public bool isTutorialRunning() => World.FindComponents<IBackKeyGuard>(includeInactive: true).Any(static guard => guard.isRunning());

    protected override void OnStart() => resetReady();

    protected override void OnUpdate()
    {
        if (!m_ready)
        {
            m_ready = m_readyTimer.update(Time.UnscaledDelta);
        }
        else if (InputState.Current.WasPressed(Key.Escape))
        {
            resetReady();
            back();
        }
    }
}
