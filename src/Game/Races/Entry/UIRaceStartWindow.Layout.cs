/*
 * Builds the race start window in code: the field at the left, the horse in the middle, the gear
 * and the start button at the right. The window object is made first; field, horse, start and
 * heading then each make a piece of the screen and store in the window the widgets that its logic
 * changes later. What depends on the race or the runner starts empty or hidden. The heights below
 * are shared with that logic, which moves the horse and the gear when a notice needs room.
 */
using Fernhoof.Horses;
using Fernhoof.Leagues;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceStartWindow
{
    /// <summary>
    /// Lower edge of the portrait while no handicap is shown; eventChangeHorse swaps it for
    /// HandicapHigh.
    /// </summary>
    private const float HorseFloor = 38f;
    /// <summary>
    /// Upper edge of the handicap bar, which begins 8 above the bottom and is 72 - 8 = 64 high. The
    /// portrait is raised to it, so that the two don't overlap.
    /// </summary>
    private const float HandicapHigh = 72f;
    private const float Gap = 12f;
    private const float GearGap = 8f;
    private const float StartHigh = 92f;
    /// <summary>
    /// 92 + 12 = 104. While a stronger horse is named, its notice takes 104 to 164, and the gear
    /// begins GearGap above that, at 172.
    /// </summary>
    private const float GearFloor = StartHigh + Gap;
    private const float StrongerHigh = 60f;

    [Template("UI/Prefab/UIRaceStartWindow")]
    private static SceneObject build()
    {
        // The horse gets what the sides leave of the 1240: 1240 - (316 + 14) - (478 + 14) = 418.
        const float FieldWide = 316f;
        const float GearWide = 478f;
        // The profile has to exist before horse() runs, which reads it from m_collectionEquip
        // without a null check.
        var window = new UIRaceStartWindow { m_collectionEquip = new UICollectionEquip { m_profileMode = eProfileMode.Race, horseProfile = new UIHorseProfile() } };
        SceneObject gear = window.m_collectionEquip.lists(RectTransform.Fill(0f, 0f, 0f, GearFloor));
        window.m_gearPlace = gear.Rect();
        SceneObject stronger = UIStrongerHorse.build(RectTransform.BottomBar(StrongerHigh, bottom: GearFloor), out window.m_strongerHorse);
        stronger.SetActive(false);
        SceneObject screen = Ui.screen("UIRaceStartWindow", "", window.onClose,
            Ui.group("Middle", new RectTransform { AnchorMin = new(0.5f, 0f), AnchorMax = new(0.5f, 1f), SizeDelta = new(1240f, -32f) },
                field(window, RectTransform.LeftBar(FieldWide)),
                horse(window, RectTransform.Fill(FieldWide + 14f, 0f, GearWide + 14f)),
                Ui.group("Right", RectTransform.RightBar(GearWide), gear, stronger, start(window)).Add(window.m_collectionEquip).Owner));
        // The screen's own title is left empty, and the heading goes on its bar, which is found by
        // name.
        heading(window).SetParent(screen.Find("TopBar"), keepWorld: false);
        return Ui.asWindow(window, screen);
    }

    /// <summary>On the bar at the top: the race, and what it is like.</summary>
    private static SceneObject heading(UIRaceStartWindow window)
    {
        // The widgets are stored in RaceInfo while the tree is built, so that initialize can fill
        // them through RaceInfo.set once the race is known.
        RaceInfo info = window.m_raceInfo;
        // The currencies stand at the right.
        return Ui.group("Heading", RectTransform.Fill(110f, 0f, 450f),
            info.tournamentName = Ui.bold("Name", RectTransform.TopBar(44f, top: 4f), "", 34f, Color.Hex(0x262C80), Anchor.Left),
            Ui.row("Facts", RectTransform.BottomBar(34f, bottom: 6f), 8f, Anchor.Left,
                info.trackType = Ui.icon("Ground", new RectTransform { SizeDelta = new(34f) }, null),
                Ui.fitWidth(info.trackName = Ui.label("GroundName", new RectTransform { SizeDelta = new(60f, 32f) }, "", 19f, Color.White)),
                Ui.fitWidth(info.trackLength = Ui.label("Length", new RectTransform { SizeDelta = new(60f, 32f) }, "", 20f, Theme.Star, Anchor.Center, FontWeight.Black)),
                info.weatherType = Ui.icon("Weather", new RectTransform { SizeDelta = new(34f) }, null),
                info.runners(Color.White),
                Ui.tip(Ui.icon("Cup", new RectTransform { SizeDelta = new(32f) }, "cup"), "label_prize_money"),
                Ui.fitWidth(info.prizeGold = Ui.label("Prize", new RectTransform { SizeDelta = new(60f, 32f) }, "", 20f, Color.White, Anchor.Center, FontWeight.Black)),
                Ui.help(new RectTransform { SizeDelta = new(36f) }, UIHelpWindow.ePage.Track)));
    }

    /// <summary>The runners; for a league race instead what it earns.</summary>
    private static SceneObject field(UIRaceStartWindow window, RectTransform rect)
    {
        // Both lists cover the same card, so just one of them may be active: the runners at first,
        // and the prizes once initialize finds a league race.
        ScrollRect rows = Ui.list("Rows", RectTransform.Fill(10f, 50f, 6f, 10f), 4f);
        ScrollRect prizes = Ui.list("Rows", RectTransform.Fill(10f, 50f, 6f, 10f), 4f);
        window.m_horseList = Ui.group("Runners", RectTransform.Fill(),
            Ui.label("Title", RectTransform.TopBar(38f, 22f, 100f, 10f), StringHelper.get("label_runners"), 20f, Theme.InkSoft, Anchor.Left),
            Ui.label("OddsTitle", RectTransform.TopBar(38f, 160f, 34f, 10f), StringHelper.get("chance_column"), 20f, Theme.InkSoft, Anchor.Right),
            rows).Add(new UIRaceStartHorseList { m_listParent = rows.Content.Owner });
        window.m_rewardList = Ui.group("Prizes", RectTransform.Fill(),
            Ui.label("Title", RectTransform.TopBar(38f, 22f, 22f, 10f), StringHelper.get("label_prize_money"), 20f, Theme.InkSoft, Anchor.Left),
            prizes).Add(new ULeaguePrizeList { m_listParent = prizes.Content.Owner });
        window.m_rewardList.Owner.SetActive(false);
        return Ui.card("Field", rect, window.m_horseList, window.m_rewardList);
    }

    private static SceneObject horse(UIRaceStartWindow window, RectTransform rect)
    {
        UIHorseProfile profile = window.m_collectionEquip.horseProfile!;
        profile.m_BarAbility = Ui.statBars("Stats", RectTransform.BottomBar(182f, 4f, 4f, 90f), UIGaugeAdd.eValueDisplay.CurItem);
        profile.m_BarAbility.m_isCheckCondition = true;
        // The handicap lies at the bottom, where the horses are counted elsewhere; the horse then stands above it.
        SceneObject stage = profile.stage(RectTransform.Fill(0f, 0f, 0f, 282f), canRename: false, canBrowse: true, RectTransform.At(Anchor.TopLeft, 12f, -98f, 84f, 32f));
        // Taken after the stage is built, because the portrait must exist by now. eventChangeHorse
        // moves its lower edge.
        window.m_horsePlace = (RectTransform)profile.m_portrait!.Transform;
        SceneObject handicap = UINotSatisfiedConditionHorse.build(RectTransform.BottomBar(HandicapHigh - 8f, 8f, 8f, 8f), out window.m_notSatisfiedConditionHorse);
        handicap.SetActive(false);
        handicap.SetParent(stage, keepWorld: false);
        // This sign and the next one lie on the same spot, so they must not be shown together.
        window.m_preferenceTrackToastNotice = notice("TrackNotice", RectTransform.At(Anchor.TopRight, -14f, -84f, 48f, 48f), "icon_race_bad", "race_notice_track", stage);
        profile.m_imgTrackUp = notice("TrackUp", RectTransform.At(Anchor.TopRight, -14f, -84f, 48f, 48f), "icon_race_good", "race_notice_track_up", stage);
        // The signs are 48 wide and 6 apart: 14 + 48 + 6 = 68 from the right, which leaves room
        // beside either track sign.
        window.m_conditionToastNotice = notice("ConditionNotice", RectTransform.At(Anchor.TopRight, -68f, -84f, 48f, 48f), "icon_event_hungry", "race_notice_condition", stage);
        SceneObject care = profile.care(RectTransform.BottomBar(78f));
        // Has no size: it only marks the point that eventChangeHorse passes on for the pointing
        // hand.
        window.m_conditionClickHandPosition = Ui.group("HandPlace", RectTransform.At(Anchor.Right, -90f, 0f, 0f, 0f));
        window.m_conditionClickHandPosition.SetParent(care, keepWorld: false);
        return Ui.group("Horse", rect, stage, profile.m_BarAbility, care).Add(profile).Owner;
    }

    /// <summary>A sign that explains itself when it is touched.</summary>
    private static SceneObject notice(string name, RectTransform rect, string icon, string explanation, SceneObject parent)
    {
        // The component is made before its button, since the button needs onClick, and is then
        // added to the button's object. The sign stays hidden until the runner gives a reason for
        // it.
        var notice = new UIToastNotice { m_toastStringCode = explanation };
        SceneObject sign = Ui.iconButton(name, rect, icon, notice.onClick, eButtonLook.Quiet, explanation).Owner;
        sign.Add(notice);
        sign.SetActive(false);
        sign.SetParent(parent, keepWorld: false);
        return sign;
    }

    private static SceneObject start(UIRaceStartWindow window)
    {
        // A function, so that each button gets a rect of its own, though both lie on the same
        // spot.
        static RectTransform place() => RectTransform.At(Anchor.Right, -14f, 0f, 252f, 68f);
        window.m_fee = new Fee(
            Ui.label("Fee", RectTransform.At(Anchor.BottomLeft, 68f, 12f, 120f, 40f), "", 28f, Theme.Ink, Anchor.Left, FontWeight.Black),
            TutorialStep.on(Ui.button("Go", place(), StringHelper.get("label_start"), window.onSelectHorse), eTutorialType.Farm, 103, UITutorialManager.eAnchor.LB, activeDelay: 0.8f),
            Ui.button("StartNow", place(), StringHelper.get("label_start"), window.onStartRace));
        // The two buttons cover each other, so one is hidden here, and setStep swaps them.
        window.m_fee.startRace.Owner.SetActive(false);
        return Ui.box("Start", RectTransform.BottomBar(StartHigh), Theme.Card,
            Ui.label("FeeTitle", RectTransform.At(Anchor.TopLeft, 22f, -12f, 170f, 28f), StringHelper.get("label_entry_fee"), 18f, Theme.InkSoft, Anchor.Left),
            Ui.icon("Coin", RectTransform.At(Anchor.BottomLeft, 20f, 12f, 40f, 40f), "Gold"),
            window.m_fee.gold, window.m_fee.selectHorse, window.m_fee.startRace);
    }
}
