/*
 * Builds the widget tree that the race result windows share. A subclass's template method creates
 * the window, makes its own rewards and return button, and passes them to buildScreen, which fills
 * the fields that initialize, setTournamentInfo and loadHorsePrefab use later. So buildScreen has
 * to run before any of those. The texts about the race start empty and are filled from its data.
 */
using Fernhoof.Player;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public abstract partial class UIRaceResultWindow
{
    /// <summary>
    /// The left side stays open for the horse, with its place above; the right side lists the runners.
    /// <paramref name="rewards"/> stand at the lower left.
    /// </summary>
    protected SceneObject buildScreen(string name, SceneObject rewards, SceneObject returnButton)
    {
        m_top = UITop.build(eCurrencyValueId.ResultGold, eCurrencyValueId.ResultGem);
        // Both anchors are the lower left corner and the size is zero, so this is just a point for
        // the photo to hang on; it stays empty when there is no photo.
        m_photoParent = Ui.group("Photo", new RectTransform { AnchorMin = default, AnchorMax = default, SizeDelta = default, AnchoredPosition = new(158f, 216f) });
        m_tournamentInfo = new TournamentInfo
        {
            raceName = Ui.bold("RaceName", RectTransform.Fill(20f, 4f, 20f, 10f), "", 31f, Color.Hex(0x9C4A10)),
            trackLength = fact("Length", 0f, 104f, out _),
            trackType = null,
        };
        Label track = fact("Track", 112f, 210f, out SceneObject trackChip);
        // Leaves room for the icon, which ends at 8 + 34 = 42; the text starts at 46.
        track.Rect().OffsetMin = new(46f, 2f);
        m_tournamentInfo.trackName = track;
        m_tournamentInfo.trackType = Ui.icon("Icon", RectTransform.At(Anchor.Left, 8f, 0f, 34f, 34f), null);
        m_tournamentInfo.trackType.Owner.SetParent(trackChip, keepWorld: false);
        m_tournamentInfo.horseCount = fact("HorseCount", 330f, 92f, out SceneObject countChip);
        m_tournamentInfo.horseCount.Rect().OffsetMin = new(44f, 2f);
        Ui.icon("Icon", RectTransform.At(Anchor.Left, 6f, 0f, 36f, 36f), "icon_horse_bay").Owner.SetParent(countChip, keepWorld: false);

        m_list = Ui.list("Finishers", RectTransform.Fill(10f, 100f, 6f, 12f), 4f);
        // The chip of the length was discarded above, so it is reached as the parent of its label.
        Box board = Ui.box("Board", RectTransform.RightBar(570f, 104f, 104f, 22f), Theme.Window with { Top = Color.Hex(0xFFFFFF, 0.96f), Bottom = Color.Hex(0xE6EDFF, 0.96f) },
            Ui.box("Facts", RectTransform.At(Anchor.Top, 0f, -50f, 430f, 44f), new BoxStyle { Top = Color.Clear }, m_tournamentInfo.trackLength.Owner.Parent!, trackChip, countChip),
            m_list,
            Ui.box("Ribbon", RectTransform.At(Anchor.Top, 0f, 28f, 470f, 66f), Theme.Ribbon, m_tournamentInfo.raceName));
        // Made ahead of the panel because buildMyRanking needs it as well as the panel.
        Confetti confetti = buildConfetti();
        SceneObject panel = Ui.group("Panel", RectTransform.Fill(),
            Ui.box("Shade", RectTransform.BottomBar(190f), new BoxStyle { Radius = 0f, Top = Color.Hex(0x141A44, 0f), Bottom = Color.Hex(0x141A44, 0.75f) }),
            buildMyRanking(new RectTransform { AnchorMin = new(0f, 1f), AnchorMax = new(0f, 1f), AnchoredPosition = new(340f, -214f), SizeDelta = new(10f) }, confetti),
            m_photoParent, board, rewards, returnButton, m_top, confetti);
        return Ui.asWindow(this, Ui.group(name, RectTransform.Fill(), panel));
    }

    protected static UIInteractableButton buildReturn(string code, Action clicked) =>
        Ui.interactable(Ui.button("Return", RectTransform.At(Anchor.BottomRight, -24f, 20f, 300f, 70f), StringHelper.get(code), clicked));

    /// <summary>
    /// The chips share the 430 of the Facts box: 0 to 104, 112 to 322 and 330 to 422. A wider one
    /// means moving those after it.
    /// </summary>
    private static Label fact(string name, float x, float width, out SceneObject chip)
    {
        Label label = Ui.label("Text", RectTransform.Fill(8f, 2f, 8f, 2f), "", 21f, Theme.Ink, weight: FontWeight.Black);
        chip = Ui.box(name, RectTransform.At(Anchor.Left, x, 0f, width, 42f), Theme.Hollow with { Radius = 21f }, label);
        return label;
    }
}
