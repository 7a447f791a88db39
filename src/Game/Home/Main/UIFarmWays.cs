using Fernhoof.Client;
using Fernhoof.Missions;

namespace Fernhoof.Home;

/// <summary>
/// Keeps the farm's screen free for somebody who is new. First there is the way to the races; the first lesson opens the
/// farm's houses, and each level a few ways more. From the second day on everything is there.
/// </summary>
public class UIFarmWays : Component
{
    /// <summary>The first lesson is over.</summary>
    public const int AfterLesson = 1;

    public const int SecondLevel = 2;
    public const int ThirdLevel = 3;

    private const float CheckTime = 0.5f;

    private readonly List<(SceneObject way, int step)> m_ways = [];
    private float m_wait;

    /// <summary>There are more ways now than before.</summary>
    public Action? changed { get; set; }

    /// <summary>How far the player has come; -1 before that is known.</summary>
    public int step { get; private set; } = -1;

    /// <param name="way">Nobody else shows or hides it.</param>
    /// <param name="step">The step from which it is there.</param>
    public void add(SceneObject way, int step)
    {
        m_ways.Add((way, step));
        way.SetActive(false);
    }

    protected override void OnEnabled() => refresh();

    protected override void OnUpdate()
    {
        m_wait += Time.UnscaledDelta;
        if (m_wait >= CheckTime)
            refresh();
    }

    private void refresh()
    {
        m_wait = 0f;
        int before = step;
        step = findStep();
        if (step == before)
            return;

        bool isNews = before >= 0;
        foreach ((SceneObject way, int from) in m_ways)
        {
            bool isOpen = step >= from;
            if (isNews && isOpen && !way.ActiveSelf)
                way.Animate().Unscaled().Run(share => way.Transform.LocalScale = new(0.4f + (0.6f * share)), 0.45f, Ease.BackOut);
            way.SetActive(isOpen);
        }

        if (isNews)
            changed?.Invoke();
    }

    private static int findStep()
    {
        if (GameServer.getInstance().request<S2C_GetUserLevel>(new C2S_GetUserLevel()) is not { isSuccess: true, isNewcomer: true } player)
            return int.MaxValue;

        return UITutorialManager.orNull?.isComplete(eTutorialType.Farm) == false ? 0 : player.nowUserLevel.level;
    }
}
