using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Races;

namespace Fernhoof.Home;

/// <summary>
/// Keeps the farm's screen free for somebody who is new. First there is the way to the races; the first lesson opens the
/// farm's houses, and from the second level on a race or two show one way more. From the second day on everything is there.
/// </summary>
public class UIFarmWays : Component
{
    // A hundred for each level of the player, and as many as he has percent of the next one.

    /// <summary>The first lesson is over, or the first race: the jockey may have ridden it.</summary>
    public const int AfterLesson = 100;

    public const int Shop = 200;
    public const int Gifts = 220;
    public const int Crowns = 240;
    public const int Leagues = 260;
    public const int Photo = 280;
    public const int Spin = 300;
    public const int Offers = 315;
    public const int Season = 330;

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

        if (UITutorialManager.orNull?.isComplete(eTutorialType.Farm) == false && FarmHorseController.getInstance().raceRecord is not { raceList.Count: > 0 })
            return 0;

        LevelExp reached = player.nowUserLevel;
        long needed = GameTableHelper.instance.getRow<PlayerRow>(eTable.PlayerTable, reached.level)?.needExp ?? 0;
        return (reached.level * 100) + (needed > 0 ? (int)Math.Clamp(reached.exp * 100 / needed, 0, 99) : 0);
    }
}
