/*
 * Builds the object tree of the roulette window and, on the way, fills the fields that the rest of
 * the class works with. The build method makes the window first, since the helpers for the wheel,
 * the race facts and the bet are called on it and store their widgets in it. Those fields are
 * declared without a real value, so initialize must not run before the tree is complete. Places
 * that share a rectangle are alternatives, and the window's logic shows one of them at a time.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRouletteWindow
{
    /// <summary>
    /// Sets the wheel's bar, the middle of the number place (478 * 0.5 + 6 = 245) and the left
    /// inset of the facts and the bet (478 + 14 = 492), so a change moves them together.
    /// </summary>
    private const float WheelWide = 478f;
    /// <summary>
    /// The width of the horse list; with 40 more it is also the right inset of the facts and the
    /// bet, 356.
    /// </summary>
    private const float FieldWide = 316f;

    [Template("UI/Prefab/UIRouletteWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UIRouletteWindow();
        SceneObject field = UIRaceStartHorseList.buildBets(RectTransform.RightBar(FieldWide, 56f, 22f, 24f), out window.m_horseList);
        // The wheel's place, above what flies about.
        window.m_objNumberPosition = Ui.group("NumberPlace", new RectTransform { Anchor = new(0f, 0.5f), SizeDelta = default, AnchoredPosition = new((WheelWide * 0.5f) + 6f, -20f) });
        // The helpers set the window's fields while they make their parts as arguments, so taking
        // a part out here also leaves its fields null for the code that uses them.
        SceneObject tree = Ui.belowCurrencies(Ui.window("UIRouletteWindow", 1210f, 604f, " ", window.onClose,
            window.wheel(),
            window.facts(RectTransform.TopBar(40f, WheelWide + 14f, FieldWide + 40f, 52f)),
            window.bet(RectTransform.Fill(WheelWide + 14f, 100f, FieldWide + 40f, 22f)),
            field,
            window.m_objResultEffectPosition = Ui.group("Celebration", RectTransform.Fill()),
            window.m_objNumberPosition));
        // The title label is made inside Ui.window, so it can be fetched only once the tree
        // exists.
        window.m_raceInfo.tournamentName = Ui.titleOf(tree);
        return Ui.asWindow(window, tree);
    }

    private SceneObject wheel()
    {
        // The wheel comes back as the component, for running it, and as its object, for placing it
        // in the tree.
        m_pan = UIRoulettePan.build(default, 440f, out SceneObject pan);
        // Kept apart from the wheel so that setActiveArrow can hide the pointer until the window
        // has opened.
        m_arrow = m_pan.m_arrow;
        // The group for the light has no size of its own; both the rolling effect and the one at
        // the end of a turn are hung into it.
        return Ui.group("WheelPlace", RectTransform.LeftBar(WheelWide, 40f, 0f, 6f),
            m_objRollingEffectPosition = Ui.group("Light", new RectTransform { SizeDelta = default }),
            pan);
    }

    /// <summary>
    /// The texts start empty. The widgets are handed to m_raceInfo, which gets the row of the race
    /// later, in initRaceInfo.
    /// </summary>
    private SceneObject facts(RectTransform rect) => Ui.row("Facts", rect, 8f, Anchor.Center,
        m_raceInfo.trackType = Ui.icon("Ground", new RectTransform { SizeDelta = new(36f) }, null),
        Ui.fitWidth(m_raceInfo.trackName = Ui.label("GroundName", new RectTransform { SizeDelta = new(60f, 36f) }, "", 21f)),
        Ui.fitWidth(m_raceInfo.trackLength = Ui.label("Length", new RectTransform { SizeDelta = new(60f, 36f) }, "", 21f, Theme.Calm, Anchor.Center, FontWeight.Black)),
        m_raceInfo.runners(Theme.Ink));

    private SceneObject bet(RectTransform rect)
    {
        // Both pots lie in the same place; initRaceInfo shows the one in the currency of the race
        // and hides the other.
        m_currencyGoldValue = pot("Gold", eCurrency.Gold, eCurrencyValueId.SpinGold);
        m_currencyGemValue = pot("Gems", eCurrency.Gem, eCurrencyValueId.SpinGem);
        Button start = Ui.button("Start", RectTransform.BottomBar(68f, 6f, 6f, 4f), StringHelper.get("label_start"), onStartRace);
        return Ui.group("Bet", rect,
            Ui.box("Pot", RectTransform.TopBar(66f), Theme.Row,
                caption("spin_pot"), m_currencyGoldValue, m_currencyGemValue),
            Ui.box("Horse", RectTransform.TopBar(66f, top: 74f), Theme.Row,
                caption("spin_your_horse"),
                m_betHorse.cap = Ui.icon("Cap", RectTransform.At(Anchor.Right, -86f, 0f, 54f, 54f), null),
                m_betHorse.number = Ui.label("Number", RectTransform.RightBar(70f, right: 14f), "", 34f, Theme.Ink, Anchor.Right, FontWeight.Black)),
            stake(RectTransform.Fill(0f, 148f, 0f, 84f)),
            m_effStart = Ui.glow("Glow", RectTransform.BottomBar(80f, bottom: 0f)),
            m_startRace = Ui.interactable(start));
    }

    /// <summary>
    /// Lays two faces over each other: the stake with its plus and minus, and the price in gems.
    /// setBetGold shows one face with its spin button and hides the other pair.
    /// </summary>
    private SceneObject stake(RectTransform rect)
    {
        Button spin = Ui.button("Spin", RectTransform.BottomBar(66f, 12f, 12f, 10f), StringHelper.get("spin_wheel"), onNormalSpin, eButtonLook.Warm, "Spin_iconGold");
        // Has the same handler as the first button: whether a stake or gems are paid is decided by
        // the number of stakes so far, not by the button.
        Button other = Ui.button("OtherHorse", RectTransform.BottomBar(66f, 12f, 12f, 10f), StringHelper.get("spin_wheel"), onNormalSpin, eButtonLook.Magic, "Spin_iconGem");
        // The gold sprite is a start value; initRaceInfo puts in the one for the race's currency.
        m_imgBetCurrency = Ui.icon("Currency", RectTransform.At(Anchor.Left, 14f, 0f, 38f, 38f), "Gold");
        // One icon serves both currencies, so stakes fly from the same spot whether they are gold
        // or gems.
        m_objStartGold = m_objStartGem = m_imgBetCurrency.Owner;
        return Ui.box("Stake", rect, Theme.Hollow,
            m_objRemain = Ui.group("Stakes", RectTransform.Fill(),
                Ui.label("Title", RectTransform.TopBar(26f, 16f, 16f, 8f), StringHelper.get("spin_stake"), 18f, Theme.InkSoft),
                m_btnMinus = Ui.interactable(Ui.iconButton("Minus", RectTransform.At(Anchor.TopLeft, 12f, -38f, 56f, 56f), "mark_minus", onMinus, eButtonLook.Calm)),
                m_btnPlus = Ui.interactable(Ui.iconButton("Plus", RectTransform.At(Anchor.TopRight, -12f, -38f, 56f, 56f), "mark_plus", onPlus, eButtonLook.Calm)),
                Ui.box("Amount", RectTransform.TopBar(52f, 78f, 78f, 38f), Theme.Row, m_imgBetCurrency,
                    m_txtBetGold = Ui.label("Value", RectTransform.Fill(54f, 2f, 14f, 4f), "", 28f, Theme.Ink, Anchor.Center, FontWeight.Black)),
                m_txtBetMinMax = Ui.label("Range", RectTransform.TopBar(24f, 12f, 12f, 96f), "", 16f, Theme.InkSoft),
                m_betHorse.remain = Ui.label("Left", RectTransform.TopBar(26f, 12f, 12f, 122f), "", 19f, Theme.Ink, Anchor.Center, FontWeight.Black)),
            m_objCash = Ui.group("Price", RectTransform.Fill(),
                Ui.paragraph("Text", RectTransform.TopBar(64f, 22f, 22f, 14f), StringHelper.get("spin_bets_closed"), 19f, Theme.Ink, Anchor.Center),
                Ui.row("Gems", RectTransform.TopBar(44f, top: 92f), 6f, Anchor.Center,
                    Ui.icon("Gem", new RectTransform { SizeDelta = new(42f) }, "Cash"),
                    Ui.fitWidth(m_txtCash = Ui.label("Value", new RectTransform { SizeDelta = new(40f, 42f) }, "", 30f, Theme.Ink, Anchor.Center, FontWeight.Black)))),
            m_btnSpin = Ui.interactable(spin),
            m_btnSpinCash = Ui.interactable(other));
    }

    private static UICurrencyValue pot(string name, eCurrency currency, eCurrencyValueId id) =>
        Ui.currencyValue(name, RectTransform.At(Anchor.Right, -12f, 0f, 180f, 44f), currency, id, null);

    /// <summary>
    /// Takes the key of a text, not the text itself; the wide right inset leaves room for the value
    /// in the same row.
    /// </summary>
    private static Label caption(string code) => Ui.label("Title", RectTransform.Fill(18f, 4f, 200f, 6f), StringHelper.get(code), 20f, Theme.InkSoft, Anchor.Left);
}
