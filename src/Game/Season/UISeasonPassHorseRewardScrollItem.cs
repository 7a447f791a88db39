/*
 * Shows one horse reward of the season: the level that brings it, its name, portrait, grade,
 * quality, preferred track and mate count. build makes the page with empty parts, and initialize
 * fills it from a Data object; setReceived can later switch the mark alone. The horse's id is the
 * key into two tables, Item for the name and PassRewardHorse for the facts.
 */
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>A horse of the season, alive, and what it is worth.</summary>
public class UISeasonPassHorseRewardScrollItem : UIScrollItem
{
    private const float Width = 288f;

    private UIHorsePortrait m_horseIcon = null!;
    private Label m_passLevel = null!;
    private Label m_name = null!;
    private UIHorseGrade m_horseGrade = null!;
    private UIHorseQuality m_horseQuality = null!;
    private Image m_preferenceTrackIcon = null!;
    private Label m_mateChance = null!;
    private SceneObject m_received = null!;

    private static GameTableHelper tables => GameTableHelper.instance;

    /// <summary>
    /// The id of the pass reward row, not of the horse, so a caller can tell which reward the page
    /// shows.
    /// </summary>
    public int passId { get; private set; }

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        // baseData has to be a Data with its row set; null or another type fails in this method.
        var data = (Data)baseData!;
        int horseId = data.row.premiumRewardId;
        passId = data.row.id;
        m_passLevel.Text = StringHelper.get("season_horse_level", data.row.passLevel);
        // An item without a row is named by the text id 0 and stops nothing.
        m_name.Text = StringHelper.get(tables.getRow<ItemRow>(eTable.Item, horseId)?.nameId ?? 0);
        m_horseIcon.show(horseId);
        // Comes before the look-up that may return early, so the mark is right even for a horse
        // without a PassRewardHorse row. Grade, quality, track and mate count are then left as
        // they are.
        setReceived(data.isReceived);
        if (tables.getRow<PassRewardHorseRow>(eTable.PassRewardHorse, horseId) is not { } horse)
            return;

        m_horseGrade.initialize(horse.horseGrade);
        m_horseQuality.setQuality(horse.horseQuality);
        m_preferenceTrackIcon.Sprite = GameResourceHelper.getInstance().getSprite(horse.preferenceTrack);
        m_mateChance.Text = StringHelper.toCount(horse.mateCount);
    }

    public void setReceived(bool isReceived) => m_received.SetActive(isReceived);

    internal static SceneObject build()
    {
        var page = new UISeasonPassHorseRewardScrollItem();
        // The portrait is 256 wide, 32 less than the page, which fits into the 264 of the box
        // around it.
        return Ui.group("Horse", new RectTransform { SizeDelta = new(Width, 480f) },
            page.m_passLevel = Ui.label("Level", RectTransform.TopBar(32f, 4f, 4f, 6f), "", 21f, Theme.Magic, weight: FontWeight.Black),
            Ui.box("Light", RectTransform.TopBar(216f, 12f, 12f, 44f), Theme.well(Theme.Magic),
                page.m_horseIcon = Ui.portrait("Portrait", RectTransform.At(Anchor.Center, 0f, 0f, Width - 32f, 208f)),
                page.m_received = Ui.icon("Taken", RectTransform.At(Anchor.TopRight, -8f, -8f, 54f, 54f), "mark_done"),
                page.m_horseQuality = Ui.quality("Quality", RectTransform.At(Anchor.TopLeft, 8f, -8f, 54f, 54f))),
            page.m_name = Ui.label("Name", RectTransform.TopBar(36f, 12f, 12f, 270f), "", 25f, weight: FontWeight.Black),
            page.m_horseGrade = Ui.horseGrade("Grade", RectTransform.At(Anchor.Top, 0f, -312f, 220f, 32f), Anchor.Center),
            Ui.row("Facts", RectTransform.At(Anchor.Top, 0f, -358f, 220f, 44f), 12f, Anchor.Center,
                page.m_preferenceTrackIcon = Ui.icon("Track", new RectTransform { SizeDelta = new(42f, 42f) }, null),
                Ui.icon("Mates", new RectTransform { SizeDelta = new(38f, 38f) }, "icon_event_heart"),
                page.m_mateChance = Ui.label("MateCount", new RectTransform { SizeDelta = new(44f, 40f) }, "", 24f, align: Anchor.Left))).Add(page);
    }

    public class Data : BaseData
    {
        public PassRewardRow row = null!;
        public bool isReceived;
    }
}
