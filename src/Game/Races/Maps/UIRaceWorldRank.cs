using Fernhoof.Leagues;
using Fernhoof.Online;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The best riders of a continent. The panels of a map show themselves in turn.</summary>
public partial class UIRaceWorldRank : Component
{
    private const string Show = nameof(Show);

    public eContinental m_eContinental;

    private UILeagueScrollView m_rankScrollView = null!;
    private StateAnimator m_ani = null!;
    private Label m_txtName = null!;
    private CanvasGroup m_group = null!;
    private List<PlayerLeaderboardEntry> m_rankList = [];

    public bool hasRiders => m_rankList.Count > 0;

    /// <summary>Told when its turn is over.</summary>
    public Action? cbNext { get; set; }

    public void initWorld(eContinental continent)
    {
        if (GameTableHelper.instance.getRow<WorldRow>(eTable.WorldTable, (int)continent) is not { } world)
            return;

        m_txtName.Text = StringHelper.get(world.nameId);
        setUserFlag(continent);
    }

    /// <summary>Fills the list with what is known by now.</summary>
    public void setUserFlag(eContinental continent)
    {
        if (!PlayFabHelper.Instance.isPlayFab)
            return;

        m_rankList = PlayFabHelper.Instance.findWorldRankList(continent) ?? [];
        if (hasRiders)
            m_rankScrollView.initialize(new UILeagueScrollView.Data { leaderboardResult = m_rankList });
    }

    /// <summary>Its turn begins. Without riders it is over at once.</summary>
    public void setAniEnable(bool isEnabled)
    {
        if (!hasRiders)
            cbNext?.Invoke();
        else if (isEnabled)
            m_ani.Play(Show);
    }

    /// <summary>Its turn is over.</summary>
    public void setDisableRank()
    {
        m_group.Alpha = 0f;
        cbNext?.Invoke();
    }

    protected override void OnWake() => initWorld(m_eContinental);
}
