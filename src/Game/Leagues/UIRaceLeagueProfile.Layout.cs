/*
 * Builds the card of a league's race and wires it to its UIRaceLeagueProfile. The build method
 * makes the profile first, because the small helpers below store labels and marks in its fields
 * while the tree is being put together. Texts that depend on the race start empty and are filled
 * by setCurrentRace, so the card has to be built before the profile is initialized. Taps go
 * straight to the profile's OnClick methods.
 */
using System.Globalization;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

public partial class UIRaceLeagueProfile
{
    /// <summary>
    /// The number of prize rows. The box is cut to fit them, and setPrize fills as many labels as
    /// were made.
    /// </summary>
    private const int Places = 5;

    internal static UIRaceLeagueProfile build(string name, RectTransform rect)
    {
        // The array must exist before condition runs, which writes into it by the number of the
        // condition. A fourth eCondition needs a fourth slot here, or building the card throws.
        var profile = new UIRaceLeagueProfile { m_objCheckCondition = new SceneObject[3] };
        // The icons and labels below are put into this object, and setCurrentRace later hands it
        // the race to show.
        RaceInfo info = profile.m_raceInfo;
        Button entrance = Ui.button("Entrance", RectTransform.BottomBar(76f, 16f, 16f, 16f), StringHelper.get("common_entrance"), profile.OnClickEntrance, icon: "icon_race_start");
        profile.m_btnEntrance = Ui.interactable(entrance);
        // Lies on the same rectangle as the entrance and answers a tap with a toast in place of
        // the race. It starts hidden.
        profile.m_btnEntrance.m_objDisableTouch = Ui.tapArea("NoEntrance", RectTransform.BottomBar(76f, 16f, 16f, 16f), profile.OnClickDisable).Owner;
        profile.m_btnEntrance.m_objDisableTouch.SetActive(false);
        // Stands just above the button: that ends at 16 + 76 = 92 from the bottom, and this begins
        // at 96.
        profile.m_txtNext = Ui.label("Next", RectTransform.BottomBar(30f, 16f, 16f, 96f), StringHelper.get("league_next_season"), 18f, Theme.Bad);
        profile.m_txtNext.Owner.SetActive(false);
        // Select is lazy, so the prize labels join m_txtRewards when the box walks the sequence; a
        // second walk would add them twice. Heights are fixed by hand: facts end at 52, prizes run
        // from 60 to 248, conditions from 258 to 378, so a taller block means moving those below
        // it. At the end the profile is attached to the card's own object and is itself the
        // result.
        return Ui.card(name, rect,
            Ui.row("Facts", RectTransform.TopBar(40f, 14f, 14f, 12f), 7f, Anchor.Center,
                info.trackType = Ui.icon("Ground", new RectTransform { SizeDelta = new(36f) }, null),
                Ui.fitWidth(info.trackName = Ui.label("GroundName", new RectTransform { SizeDelta = new(60f, 32f) }, "", 19f)),
                Ui.fitWidth(info.trackLength = Ui.label("Length", new RectTransform { SizeDelta = new(60f, 32f) }, "", 20f, Theme.Calm, Anchor.Center, FontWeight.Black)),
                info.weatherType = Ui.icon("Weather", new RectTransform { SizeDelta = new(34f) }, null),
                Ui.icon("Runners", new RectTransform { SizeDelta = new(34f) }, "icon_horse_bay"),
                Ui.fitWidth(info.horseCount = Ui.label("HorseCount", new RectTransform { SizeDelta = new(30f, 32f) }, "", 20f, Theme.Ink, Anchor.Center, FontWeight.Black))),
            Ui.box("Prizes", RectTransform.TopBar(188f, 16f, 16f, 60f), Theme.Hollow,
                Enumerable.Range(1, Places).Select(place => prize(place, profile.m_txtRewards)).Append(seasonPrizes(profile))),
            Ui.column("Conditions", RectTransform.TopBar(120f, 16f, 16f, 258f), 4f, fits: false,
                condition(profile, eCondition.HorseGrade, Ui.icon("Icon", iconPlace(), "mark_star"), "label_grade", out profile.m_txtHorseGrade),
                condition(profile, eCondition.Gold, Ui.icon("Icon", iconPlace(), "Gold"), "label_entry_fee", out profile.m_txtFee),
                condition(profile, eCondition.Ticket, profile.m_imgTicket = Ui.icon("Icon", iconPlace(), null), "common_item_etc", out profile.m_txtTicket)),
            Ui.label("Rivals", RectTransform.TopBar(26f, 16f, 16f, 384f), StringHelper.get("label_rivals_simulated"), 16f, Theme.InkSoft),
            profile.m_txtNext, entrance, profile.m_btnEntrance.m_objDisableTouch).Owner.Add(profile);
    }

    /// <summary>
    /// Ends at 6 + 32 = 38 from the left, clear of the title, which starts at 46.
    /// </summary>
    private static RectTransform iconPlace() => RectTransform.At(Anchor.Left, 6f, 0f, 32f, 32f);

    /// <summary>
    /// Makes one row and adds its gold label to the list. Rows must be made in the order of their
    /// places, because setPrize takes the label at index 0 for place 1.
    /// </summary>
    private static SceneObject prize(int place, List<Label> prizes)
    {
        Label gold = Ui.label("Gold", RectTransform.Fill(76f), "", 20f, Theme.Ink, Anchor.Left, FontWeight.Black);
        prizes.Add(gold);
        // Rows are 34.5 apart: place 1 starts at 8 and place 5 at 8 + 4 × 34.5 = 146, ending at
        // 180 in a box of 188. The 130 kept free on the right holds the season prizes, 112 wide
        // with a margin of 12.
        return Ui.group($"Place{place}", RectTransform.TopBar(34f, 14f, 130f, 8f + ((place - 1) * 34.5f)),
            Ui.label("Place", RectTransform.LeftBar(34f), place.ToString(CultureInfo.InvariantCulture), 20f, Theme.InkSoft, Anchor.Center, FontWeight.Black),
            Ui.icon("Coin", RectTransform.At(Anchor.Left, 38f, 0f, 30f, 30f), "Gold"),
            gold);
    }

    private static SceneObject seasonPrizes(UIRaceLeagueProfile profile) => Ui.pressable(
        Ui.box("SeasonPrizes", RectTransform.RightBar(112f, 12f, 12f, 12f), Theme.button(eButtonLook.Magic),
            Ui.icon("Gems", RectTransform.At(Anchor.Top, 0f, -22f, 72f, 72f), "icon_shop_gem_2"),
            Ui.bold("Text", RectTransform.BottomBar(44f, 8f, 8f, 14f), StringHelper.get("league_season_prizes"), 18f, Theme.letterEdge(eButtonLook.Magic))),
        profile.OnClickReward).Owner;

    /// <summary>
    /// Makes one line of the conditions and hands its value label back through the out parameter,
    /// so that setCondition can colour it later.
    /// </summary>
    private static SceneObject condition(UIRaceLeagueProfile profile, eCondition condition, Image icon, string title, out Label value)
    {
        Image met = Ui.icon("Met", RectTransform.At(Anchor.Right, -4f, 0f, 30f, 30f), "mark_done");
        // Stored by number, as setCondition looks it up; only the mark is switched on and off,
        // while the line stays.
        profile.m_objCheckCondition[(int)condition] = met.Owner;
        // Three lines of 37 with two gaps of 4 take 119 of the column's 120.
        return Ui.group(condition.ToString(), new RectTransform { SizeDelta = new(0f, 37f) },
            icon,
            Ui.label("Title", RectTransform.Fill(46f, 0f, 120f), StringHelper.get(title), 19f, Theme.InkSoft, Anchor.Left),
            value = Ui.label("Value", RectTransform.RightBar(90f, right: 42f), "", 20f, Theme.Ink, Anchor.Right, FontWeight.Black),
            met);
    }
}
