/*
 * Builds the objects of every kind of entry that shows a horse: the rooms of horses and foals, the
 * rows of a list and the training rings. Each builder first makes the component with its profile,
 * then creates the widgets and stores them in the fields of both, which the event code later fills
 * and switches. The two rooms share horseCard, emptyCard and build, and differ by m_growth, which
 * only foals have. The rows share one helper that takes extra widgets from a function. Order
 * matters throughout, because the helpers read fields that earlier steps have set.
 */
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public partial class UIHorseRoomScrollItem
{
    /// <summary>
    /// Height of a room's entry. A horse's card is 142 high, which leaves 366 above it for the
    /// picture's tap area.
    /// </summary>
    private const float High = 508f;
    private const float Margin = 12f;

    internal static SceneObject buildHorseRoom()
    {
        var room = new UIHorseRoomScrollItem { m_hasStall = true, m_profile = new UIHorseProfile() };
        // The care line starts at 72 and is 60 high, so it ends at 132 of the card's 142.
        room.m_notEmpty = horseCard(room, 142f, 72f);
        room.m_matingLimitLevelObj = null;
        room.m_empty = emptyCard("room_free", "icon_stable",
            UIWayToWindow.on(Ui.button("Buy", RectTransform.At(Anchor.Bottom, 0f, 14f, 230f, 58f), StringHelper.get("room_buy_horse"), room.onGoToHorseShop), eResource.UIShopWindow));
        return build(room);
    }

    /// <summary>
    /// The growth part is set as the room is made, since horseCard, gradeOf and build all test
    /// m_growth to tell a foal's room from a horse's.
    /// </summary>
    internal static SceneObject buildFoalRoom()
    {
        var room = new UIHorseRoomScrollItem { m_hasStall = true, m_profile = new UIHorseProfile(), m_growth = new UIFoalRoomScrollItemGrowth() };
        UIFoalRoomScrollItemGrowth growth = room.m_growth;
        // The row keeps 118 units free on the right, where the Grow button needs 108 and a gap of
        // 8.
        SceneObject odds = Ui.row("Odds", RectTransform.Fill(10f, 4f, 118f, 4f), 2f, Anchor.Center);
        for (int i = 0; i < 3; i++)
        {
            SceneObject place = Ui.group($"Place{i + 1}", new RectTransform { SizeDelta = new(82f, 74f) });
            place.SetParent(odds, keepWorld: false);
            // The places are added from left to right, so the list's order is the order on the
            // screen.
            growth.m_probabilitiesParents.Add(place);
        }

        SceneObject panel = Ui.box("Growth", RectTransform.BottomBar(82f, 10f, 10f, 10f), Theme.Hollow, odds,
            UIMissionGoal.on(Ui.button("Grow", RectTransform.At(Anchor.Right, -8f, 0f, 108f, 58f), StringHelper.get("room_raise"), growth.onGrowth, eButtonLook.Warm), 0, eMission.MatingHorse)).Owner;
        panel.Add(growth);
        // The card is higher than a horse's to hold the panel: the care line runs from 48 to 108,
        // and the panel takes the 82 above the lower 10, from 114 to 196 of 206.
        room.m_notEmpty = horseCard(room, 206f, 48f, panel);
        var breed = Ui.button("Breed", RectTransform.At(Anchor.Bottom, 0f, 14f, 230f, 58f), StringHelper.get("button_breed"), room.onGoToMating, eButtonLook.Magic, "icon_event_heart");
        // On the card's edge, clear of the text in any language.
        var limit = Ui.toast("Limit", RectTransform.At(Anchor.TopRight, -12f, 17f, 112f, 34f), "", out Label level);
        (room.m_matingLimitLevelObj, room.m_matingLimitLevel) = (limit.Owner, level);
        room.m_empty = emptyCard("room_free_foal", "icon_foal_barn", breed, limit);
        return build(room);
    }

    /// <summary>A line of a list of horses.</summary>
    internal static SceneObject buildRow() => row((_, _) => []);

    /// <summary>The same with a short training on offer.</summary>
    internal static SceneObject buildTrainingRow(Action<UIHorseProfile> train) => row((room, profile) =>
    {
        // The profile is handed over when the button is tapped, so the action sees the horse that
        // the row shows by then.
        FaceButton button = Ui.priceButton("Train", RectTransform.At(Anchor.Right, -12f, 0f, 118f, 56f), "Gold", "", () => train(profile));
        profile.m_textTrainFee = button.text;
        // Covers the whole button as its child, so it also disappears with the button.
        profile.m_maxTrain = Ui.box("Max", RectTransform.Fill(), Theme.Hollow, Ui.label("Text", RectTransform.Fill(8f, 0f, 8f, 2f), StringHelper.get("common_max"), 22f, Theme.InkSoft)).Owner;
        profile.m_maxTrain.SetParent(button.Owner, keepWorld: false);
        profile.m_objTrainSelect = button.Owner;
        // Needs m_conditionObj and its Feed child to exist. The helper calls this function only
        // after careLine has run; moving it ahead of that would break this line.
        profile.m_conditionObj!.Find("Feed")!.SetActive(false);
        return [button];
    });

    private static SceneObject row(Func<UIHorseRoomScrollItem, UIHorseProfile, SceneObject[]> more)
    {
        var room = new UIHorseRoomScrollItem { m_profile = new UIHorseProfile() };
        UIHorseProfile profile = room.m_profile;
        // Covers the left 410 units of the row, so a tap on the picture or the name opens the
        // horse's information.
        Button info = Ui.tapArea("Info", RectTransform.LeftBar(410f), profile.onHorseInfo);
        foreach (SceneObject sign in (SceneObject[])
        [
            profile.m_grade = Ui.horseGrade("Grade", RectTransform.At(Anchor.BottomLeft, 140f, 18f, 190f, 26f)),
            profile.m_horseQuality = Ui.quality("Quality", RectTransform.At(Anchor.Left, 352f, 10f, 52f, 52f)),
            (profile.m_totalStat = Ui.tip(Ui.label("Total", RectTransform.At(Anchor.BottomLeft, 326f, 7f, 100f, 24f), "", 18f, weight: FontWeight.Black), "horse_abilities")).Owner,
            Ui.box("More", RectTransform.At(Anchor.BottomLeft, 94f, 8f, 34f, 34f), Theme.button(eButtonLook.Calm, isRound: true), Ui.icon("Icon", RectTransform.Fill(7f), "mark_search")).Owner,
        ])
        {
            // The signs become children of the tap area, so their positions count from its edges
            // and not from the row's.
            sign.SetParent(info.Owner, keepWorld: false);
        }

        // The widgets are created in the order of this list, and the extra ones come last because
        // they may change what careLine has made.
        Box row = Ui.box("Row", new RectTransform { SizeDelta = new(0f, 104f) }, Theme.Row,
        [
            profile.m_portrait = Ui.portrait("Picture", RectTransform.LeftBar(124f, 4f, 4f, 6f)),
            profile.m_imgGender = Ui.gender(RectTransform.At(Anchor.TopLeft, 138f, -14f, 32f, 32f)),
            profile.m_txtName = Ui.label("Name", RectTransform.At(Anchor.TopLeft, 176f, -12f, 170f, 36f), "", 23f, Theme.Ink, Anchor.Left, FontWeight.Black),
            info,
            profile.careLine(RectTransform.RightBar(366f, 20f, 20f, 10f)),
            .. more(room, profile),
        ]);
        // A horse's name is shown letter by letter, so signs in it are not read as formatting.
        profile.m_txtName.HasMarkup = false;
        row.Owner.Add(profile);
        row.Owner.Add(room);
        return row.Owner;
    }

    /// <summary>A training ring: who trains there, or the way to it.</summary>
    /// <param name="start">Begins a training in the free ring that is told.</param>
    /// <param name="choose">Looks for somebody who could learn there.</param>
    internal static SceneObject buildTrainingRoom(Action<string> start, Action<string> choose)
    {
        // The ring has one set of widgets for each state, all created here; the event code decides
        // which are seen.
        var room = new UIHorseRoomScrollItem { m_profile = new UIHorseProfile() };
        UIHorseProfile profile = room.m_profile;
        // The portrait ends 68 above the bottom, just clear of the care line's ground, which is 64
        // high and lies 4 above it.
        Box who = Ui.box("Trainee", RectTransform.Fill(12f, 52f, 12f, 12f), Theme.well(Color.Hex(0x7FCB7A)),
            profile.m_portrait = Ui.portrait("Picture", RectTransform.Fill(10f, 34f, 10f, 68f)),
            profile.m_txtName = Ui.bold("Name", RectTransform.TopBar(36f, 12f, 12f, 6f), "", 24f, Color.Hex(0x1D6A2B)),
            Ui.box("CareGround", RectTransform.BottomBar(64f, 4f, 4f, 4f), Theme.Row, profile.careLine(RectTransform.Fill())));
        profile.m_txtName.HasMarkup = false;
        who.Owner.Add(profile);
        room.m_objProfile = who.Owner;
        // Fills the same area as the trainee, so only one of the two should be active.
        room.m_objNotTraining = Ui.box("Nobody", RectTransform.Fill(12f, 52f, 12f, 12f), Theme.Hollow,
            Ui.icon("Icon", RectTransform.At(Anchor.Center, 0f, 34f, 110f, 110f), "icon_training_ring")).Owner;
        // Both actions read the slot when tapped, not now: the uuid is unknown while the ring is
        // built and may change when it is unlocked. The group is 232 wide, so buttons of 156 and
        // 62 leave a gap of 14.
        room.m_objTrainBtn = Ui.group("Free", RectTransform.BottomBar(62f, 20f, 20f, 28f),
            UIMissionGoal.on(Ui.button("Train", RectTransform.At(Anchor.Left, 0f, 0f, 156f, 62f), StringHelper.get("button_train"), () => start(room.slotUuid)), 0, eMission.Training),
            Ui.iconButton("Choose", RectTransform.At(Anchor.Right, 0f, 0f, 62f, 62f), "mark_search", () => choose(room.slotUuid), eButtonLook.Calm, tip: "training_one_point"));
        room.m_objLockBtn = Ui.button("Build", RectTransform.At(Anchor.Bottom, 0f, 28f, 226f, 62f), StringHelper.get("training_build"), room.onLock, eButtonLook.Calm, "icon_lock").Owner;
        room.m_trainingTitle = Ui.label("Title", RectTransform.TopBar(38f, 14f, 14f, 10f), "", 22f, Theme.Ink, Anchor.Center, FontWeight.Black);
        return new SceneObject("Ring", new RectTransform { SizeDelta = new(284f, 300f) })
        {
            Components = [room],
            Children = [Ui.card("Card", RectTransform.Fill(6f, 6f, 6f, 6f), room.m_trainingTitle, room.m_objNotTraining, who, room.m_objTrainBtn, room.m_objLockBtn)],
        };
    }

    /// <summary>
    /// Completes a room for horses or foals. The room's own card and its empty card must be set
    /// before, as both are taken as children here.
    /// </summary>
    private static SceneObject build(UIHorseRoomScrollItem room)
    {
        // Lies in the same place as the empty card, with equal height and margins, so the two must
        // not be seen together.
        room.m_expansion = Ui.card("Expansion", RectTransform.BottomBar(142f, Margin, Margin, 8f),
            Ui.icon("Icon", RectTransform.At(Anchor.TopLeft, 18f, -14f, 46f, 46f), room.m_growth is null ? "icon_stable" : "icon_foal_barn"),
            room.m_expansionText = Ui.label("Text", RectTransform.TopBar(48f, 74f, 18f, 14f), "", 22f, Theme.Ink, Anchor.Left),
            Ui.button("Build", RectTransform.At(Anchor.Bottom, 0f, 14f, 230f, 58f), StringHelper.get("common_expansion"), room.onHorseHouseExpansion, eButtonLook.Calm, "mark_plus")).Owner;
        // The width is the one by which StableView scales the room in the world; another width
        // here would part the entry from its room.
        return new SceneObject("Room", new RectTransform { SizeDelta = new(StableView.EntryWidth, High) })
        {
            Components = [room],
            Children = [room.m_notEmpty!, room.m_empty!, room.m_expansion],
        };
    }

    /// <summary>
    /// The buttons are laid over the card after icon and text, and bring their own positions.
    /// </summary>
    private static SceneObject emptyCard(string textCode, string icon, params IEnumerable<SceneObject> buttons) =>
        Ui.card("Empty", RectTransform.BottomBar(142f, Margin, Margin, 8f),
        [
            Ui.icon("Icon", RectTransform.At(Anchor.TopLeft, 18f, -14f, 46f, 46f), icon),
            Ui.label("Text", RectTransform.TopBar(48f, 74f, 18f, 14f), StringHelper.get(textCode), 22f, Theme.Ink, Anchor.Left),
            .. buttons,
        ]).Owner;

    /// <summary>Who lives here and how it is. A tap on the horse or its name tells more.</summary>
    private static SceneObject horseCard(UIHorseRoomScrollItem room, float high, float care, params IEnumerable<SceneObject> more)
    {
        UIHorseProfile profile = room.m_profile!;
        // A foal's card leads to the growth window, a grown horse's to its information. The name's
        // area and the picture share this action.
        Action open = room.m_growth is { } growth ? growth.onGrowth : profile.onHorseInfo;
        // Reaches down only to where the care line begins, so that taps on the care line are not
        // caught by it.
        Button info = UIMissionGoal.on(Ui.tapArea("Info", RectTransform.TopBar(care), open), 0, eMission.SellHorse, eMission.RentHorse);
        // On the area that is touched: so they can tell what they mean.
        foreach (SceneObject sign in gradeOf(room))
            sign.SetParent(info.Owner, keepWorld: false);
        Box card = Ui.card("Card", RectTransform.BottomBar(high, Margin, Margin, 8f),
        [
            profile.m_imgGender = Ui.gender(RectTransform.At(Anchor.TopLeft, 14f, -12f, 36f, 36f)),
            profile.m_txtName = Ui.label("Name", RectTransform.TopBar(34f, 58f, 74f, 8f), "", 24f, Theme.Ink, Anchor.Left, FontWeight.Black),
            info,
            profile.careLine(RectTransform.TopBar(60f, 10f, 10f, care)),
            .. more,
        ]);
        profile.m_txtName.HasMarkup = false;
        card.Owner.Add(profile);
        // The picture's area ends where the card's height begins and stays 40 units away from both
        // sides.
        return Ui.group("Horse", RectTransform.Fill(), Ui.tapArea("Picture", RectTransform.Fill(40f, 0f, 40f, high), open), card);
    }

    /// <summary>A foal has none yet.</summary>
    private static SceneObject[] gradeOf(UIHorseRoomScrollItem room) => room.m_growth is not null ? [] :
    [
        room.m_profile!.m_grade = Ui.horseGrade("Grade", RectTransform.At(Anchor.TopLeft, 58f, -44f, 170f, 22f)),
        room.m_profile.m_horseQuality = Ui.quality("Quality", RectTransform.At(Anchor.TopRight, -14f, -10f, 54f, 54f)),
        (room.m_profile.m_totalStat = Ui.tip(Ui.label("Total", RectTransform.At(Anchor.TopRight, -76f, -43f, 110f, 26f), "", 20f, align: Anchor.Right, weight: FontWeight.Black), "horse_abilities")).Owner,
    ];
}
