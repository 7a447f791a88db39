/*
 * Builds the widget tree of the training start window: the horse card on the left, one row for
 * each trainable ability on the right, and a bar below with time, cost and the start and skip
 * buttons. The builders run on a fresh window and fill its private fields while they create the
 * widgets, so the logic half of the class can use them without searching the tree. Small
 * components get their labels first and are then added to the scene object they manage. initialize
 * uses these fields unchecked, so the tree has to be built before it runs.
 */
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Training;

public partial class UITrainingStartWindow
{
    [Template("UI/Prefab/UITrainingStartWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        // The window has to exist before its tree, because the click handlers are bound to this
        // instance and the three builders store their widgets in it.
        var window = new UITrainingStartWindow();
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UITrainingStartWindow", 1040f, 540f, StringHelper.get("label_training"), window.onClose,
            window.horseCard(), window.statRows(), window.bottom(), Ui.help(RectTransform.At(Anchor.TopRight, -62f, -6f, 42f, 42f), UIHelpWindow.ePage.Stat))));
    }

    private SceneObject horseCard()
    {
        UITrainingStartHorseProfile profile = m_horseProfile = new UITrainingStartHorseProfile();
        Button previous = Ui.iconButton("Previous", RectTransform.At(Anchor.Left, 8f, 26f, 52f, 60f), "mark_back", onPrevHorse);
        Button next = Ui.iconButton("Next", RectTransform.At(Anchor.Right, -8f, 26f, 52f, 60f), "mark_next", onNextHorse);
        // The handles are kept because listHorses turns both arrows off when there are fewer than
        // two horses to walk through.
        m_prevHorseButton = Ui.interactable(previous);
        m_nextHorseButton = Ui.interactable(next);
        profile.m_totalStat = Ui.bold("Total", RectTransform.Fill(12f, 0f, 12f, 2f), "", 20f);
        Box card = Ui.box("Horse", RectTransform.LeftBar(360f, 50f, 24f, 28f), Theme.well(Color.Hex(0x7FCB7A)),
            profile.m_portrait = Ui.portrait("Picture", RectTransform.Fill(20f, 70f, 20f, 96f)),
            profile.m_horseGender = Ui.gender(RectTransform.At(Anchor.TopLeft, 12f, -12f, 34f, 34f)),
            profile.m_horseName = Ui.bold("Name", RectTransform.TopBar(38f, 52f, 74f, 10f), "", 28f, Color.Hex(0x1D6A2B), Anchor.Left),
            profile.m_horseGrade = Ui.horseGrade("Grade", RectTransform.At(Anchor.TopLeft, 14f, -50f, 180f, 24f)),
            profile.m_horseQuality = Ui.quality("Quality", RectTransform.At(Anchor.TopRight, -12f, -12f, 56f, 56f)),
            previous, next,
            Ui.box("Facts", RectTransform.BottomBar(84f, 8f, 8f, 8f), Theme.Row,
                profile.m_trackIcon = Ui.icon("Track", RectTransform.At(Anchor.TopLeft, 10f, -6f, 34f, 34f), null),
                profile.m_preference = Ui.preference("Style", RectTransform.TopBar(34f, 54f, 110f, 6f)),
                profile.m_potential = Ui.potential("Talents", RectTransform.At(Anchor.BottomLeft, 10f, 8f, 130f, 28f)),
                m_selectHorseIndex = Ui.label("Index", RectTransform.At(Anchor.TopRight, -12f, -6f, 80f, 34f), "", 20f, Theme.InkSoft, Anchor.Right),
                Ui.box("TotalGround", RectTransform.At(Anchor.BottomRight, -10f, 6f, 180f, 32f), Theme.Pill, profile.m_totalStat)));
        // The name is shown as plain text, so characters in it that look like markup are not read
        // as formatting.
        profile.m_horseName.HasMarkup = false;
        card.Owner.Add(profile);
        return card.Owner;
    }

    private SceneObject statRows()
    {
        m_types = new UITrainingStartTypes();
        SceneObject rows = Ui.group("Stats", RectTransform.Fill(404f, 52f, 28f, 126f));
        for (int i = 0; i < RaceHorseStat.Abilities.Length; i++)
        {
            // Rows are stacked from the top, each a fifth of the height less 8 units for the gap:
            // i = 0 spans the anchors 0.8 to 1, i = 4 spans 0 to 0.2. The divisor has to match the
            // length of Abilities, since i = 5 would span -0.2 to 0, below the group.
            UITrainingStartType type = UITrainingStartType.create(RaceHorseStat.Abilities[i], new RectTransform
            {
                AnchorMin = new(0f, 1f - ((i + 1) / 5f)), AnchorMax = new(1f, 1f - (i / 5f)), SizeDelta = new(0f, -8f),
            });
            type.Owner.SetParent(rows, keepWorld: false);
            // The list keeps the order of Abilities. refresh relies on a fixed order when it gives
            // the saved points back to the rows by position.
            m_types.m_types.Add(type);
        }

        // The veil is added after the rows so that it covers all of them. The with expression
        // makes a changed copy, so the shared Theme.Veil stays as it is.
        Box busy = Ui.box("Busy", RectTransform.Fill(), Theme.Veil with { Radius = 18f, Top = Theme.Veil.Top.WithAlpha(0.4f) });
        m_types.m_disable = busy.Owner;
        busy.Owner.SetParent(rows, keepWorld: false);
        rows.Add(m_types);
        return rows;
    }

    private SceneObject bottom()
    {
        m_time = new UITrainingStartTime
        {
            m_title = Ui.label("Title", RectTransform.Fill(0f, 6f, 0f, 42f), "", 18f, Theme.InkSoft, Anchor.Left),
            m_coolTime = Ui.label("Time", RectTransform.Fill(0f, 32f, 0f, 6f), "", 28f, Theme.Warm, Anchor.Left, FontWeight.Black),
        };
        SceneObject time = Ui.group("Time", RectTransform.LeftBar(170f, left: 16f), m_time.m_title, m_time.m_coolTime);
        time.Add(m_time);
        m_cost = new UITrainingStartCost();
        SceneObject cost = Ui.group("Cost", RectTransform.LeftBar(140f, left: 190f),
            Ui.icon("Gold", RectTransform.At(Anchor.Left, 0f, 0f, 42f, 42f), "Gold"),
            m_cost.m_currencyValue = Ui.label("Value", RectTransform.Fill(48f), "0", 25f, Theme.Ink, Anchor.Left, FontWeight.Black));
        // Adding the component to the group makes the group its Owner, so selectHorse can hide
        // icon and number together through m_cost.Owner.
        cost.Add(m_cost);

        // Created ahead of the buttons, because their click handlers are bound to this instance.
        m_startSkipButton = new UITrainingStartSkipButton();
        FaceButton start = UIMissionGoal.on(Ui.button("Start", RectTransform.At(Anchor.Right, -10f, 0f, 250f, 70f), "", m_startSkipButton.onStart), 1, eMission.Training);
        // Skip has the same rectangle as Start, so the two share one place. m_startSkipButton
        // receives the handles of both below; Start has no caption until one is written through
        // m_text.
        Button skip = Ui.button("Skip", RectTransform.At(Anchor.Right, -10f, 0f, 250f, 70f), StringHelper.get("label_speed_up"), m_startSkipButton.onSkip, eButtonLook.Magic);
        m_startSkipButton.m_text = start.text;
        m_startSkipButton.m_startButton = Ui.interactable(start);
        m_startSkipButton.m_skipButton = skip.Owner;
        Box bar = Ui.box("Bottom", RectTransform.BottomBar(90f, 404f, 28f, 24f), Theme.Hollow, time, cost, start, skip);
        bar.Owner.Add(m_startSkipButton);
        return bar.Owner;
    }
}
