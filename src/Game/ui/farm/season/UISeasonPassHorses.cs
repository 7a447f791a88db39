/*
 * Pages through the horses among a season's premium rewards. initialize picks the matching rows
 * and the page to begin with, refresh takes newer reward states for the same rows, and the two
 * arrow buttons step to either side. All of them end in changePage, which does the drawing from
 * m_rows, m_rewards and m_page. build lays out the card and adds the component to it.
 */
namespace Fernhoof;

/// <summary>The horses that a season brings, one at a time.</summary>
public class UISeasonPassHorses : Component
{
    private UIHorsePortrait m_horseIcon = null!;
    private Label m_passLevel = null!;
    private Label m_name = null!;
    private UIHorseGrade m_horseGrade = null!;
    private UIHorseQuality m_horseQuality = null!;
    private Image m_preferenceTrackIcon = null!;
    private Label m_mateChance = null!;
    private SceneObject m_received = null!;
    private List<PassRewardRow> m_rows = [];
    private LocalSeasonPassRewards m_rewards = new();
    private int m_page;
    /// <summary>
    /// The horse now in the portrait, so that redrawing the same page does not load it again.
    /// </summary>
    private int m_shownId;

    private static GameTableHelper tables => GameTableHelper.instance;

    /// <summary>Begins with the first horse that the player does not have.</summary>
    public void initialize(List<PassRewardRow> rows, LocalSeasonPassRewards rewards)
    {
        // Keeps the rows whose premium reward is a horse; a reward without an item row drops out,
        // since null equals no type. FindAll returns a new list, so the caller's rows stay as they
        // are.
        m_rows = rows.FindAll(static row => tables.getRow<ItemRow>(eTable.Item, row.premiumRewardId)?.parentsType == (int)eItem.Horse);
        Owner.SetActive(m_rows.Count > 0);
        // FindIndex gives -1 once every horse is received, and Math.Max turns that into the first
        // page. With the first two received and the third open, the page is 2. It must be set
        // before refresh, which draws it.
        m_page = Math.Max(0, m_rows.FindIndex(row => !rewards.isReceived(row.id, isPremium: true)));
        refresh(rewards);
    }

    public void refresh(LocalSeasonPassRewards rewards)
    {
        m_rewards = rewards;
        // A step of 0 redraws the present page with the new states.
        changePage(0);
    }

    internal static UISeasonPassHorses build(RectTransform rect)
    {
        // Created before the card, because both arrow buttons call changePage on it.
        var horses = new UISeasonPassHorses();
        return Ui.card("Horses", rect,
            horses.m_passLevel = Ui.label("Level", RectTransform.TopBar(32f, 16f, 16f, 16f), "", 21f, Theme.Magic, weight: FontWeight.Black),
            Ui.box("Light", RectTransform.TopBar(216f, 18f, 18f, 54f), Theme.well(Theme.Magic),
                horses.m_horseIcon = Ui.portrait("Horse", RectTransform.Fill(4f, 4f, 4f, 4f)),
                horses.m_received = Ui.icon("Taken", RectTransform.At(Anchor.TopRight, -8f, -8f, 54f, 54f), "mark_done"),
                horses.m_horseQuality = Ui.quality("Quality", RectTransform.At(Anchor.TopLeft, 8f, -8f, 54f, 54f))),
            horses.m_name = Ui.label("Name", RectTransform.TopBar(36f, 16f, 16f, 280f), "", 25f, weight: FontWeight.Black),
            horses.m_horseGrade = Ui.horseGrade("Grade", RectTransform.At(Anchor.Top, 0f, -322f, 220f, 32f), Anchor.Center),
            Ui.row("Facts", RectTransform.At(Anchor.Top, 0f, -368f, 220f, 44f), 12f, Anchor.Center,
                horses.m_preferenceTrackIcon = Ui.icon("Track", new RectTransform { SizeDelta = new(42f, 42f) }, null),
                Ui.icon("Mates", new RectTransform { SizeDelta = new(38f, 38f) }, "icon_event_heart"),
                horses.m_mateChance = Ui.label("MateCount", new RectTransform { SizeDelta = new(44f, 40f) }, "", 24f, align: Anchor.Left)),
            Ui.iconButton("Previous", RectTransform.At(Anchor.BottomLeft, 20f, 20f, 58f, 58f), "mark_back", () => horses.changePage(-1), eButtonLook.Calm),
            Ui.iconButton("Next", RectTransform.At(Anchor.BottomRight, -20f, 20f, 58f, 58f), "mark_next", () => horses.changePage(1), eButtonLook.Calm)).Owner.Add(horses);
    }

    private void changePage(int step)
    {
        // Without horses there is nothing to draw, and the remainder below would divide by zero.
        if (m_rows.Count == 0)
            return;

        // Adding the count keeps the result from going negative, so the pages form a ring. With 4
        // horses, a step of -1 from page 0 gives 3 % 4 = 3, and a step of 1 from page 3 gives 8 %
        // 4 = 0.
        m_page = (m_page + step + m_rows.Count) % m_rows.Count;
        PassRewardRow row = m_rows[m_page];
        m_passLevel.Text = StringHelper.get("season_horse_level", row.passLevel);
        // The assignment inside the call remembers the id and passes it on at once.
        if (m_shownId != row.premiumRewardId)
            m_horseIcon.show(m_shownId = row.premiumRewardId);
        m_name.Text = StringHelper.get(tables.getRow<ItemRow>(eTable.Item, row.premiumRewardId)?.nameId ?? 0);
        m_received.SetActive(m_rewards.isReceived(row.id, isPremium: true));
        if (tables.getRow<PassRewardHorseRow>(eTable.PassRewardHorse, row.premiumRewardId) is not { } horse)
            return;

        m_horseGrade.initialize(horse.horseGrade);
        m_horseQuality.setQuality(horse.horseQuality);
        m_preferenceTrackIcon.Sprite = GameResourceHelper.getInstance().getSprite(horse.preferenceTrack);
        m_mateChance.Text = $"x{horse.mateCount}";
    }
}
