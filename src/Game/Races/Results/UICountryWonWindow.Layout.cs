/*
 * Builds the scene tree of the window that celebrates a won country, and fills the fields that
 * initialize writes to later. The photo and the horse's portrait lie in the same frame with the
 * same margins, so that either can stand in for the other.
 */
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UICountryWonWindow
{
    [Template("UI/Prefab/UICountryWonWindow")]
    private static SceneObject build()
    {
        var window = new UICountryWonWindow
        {
            m_photo = new SceneObject("Picture", RectTransform.Fill(PhotoMargin, PhotoMargin, PhotoMargin, PhotoMargin)).Add(new RawImage { IsTarget = false }),
            m_words = Ui.paragraph("Text", RectTransform.Fill(30f, 12f, 24f, 14f), "", 23f, align: Anchor.Left),
        };
        // The words contain the horse's name, which must show as written and not be read as
        // markup.
        window.m_words.HasMarkup = false;
        window.m_print = Ui.box("Photo", new RectTransform { SizeDelta = new(400f, 236f), AnchoredPosition = new(0f, 66f) },
            new BoxStyle { Radius = 8f, Top = Color.White, Shadow = Color.Hex(0x1A2350, 0.4f), ShadowSize = 14f, ShadowDrop = 6f }, window.m_photo,
            window.m_portrait = Ui.portrait("Winner", RectTransform.Fill(PhotoMargin, PhotoMargin, PhotoMargin, PhotoMargin)));
        // The print falls into place: it shrinks from 1.5 to its own size and ends slightly
        // tilted, at -3.
        window.m_print.Add(new StateAnimator
        {
            DefaultState = "Drop",
            States = { ["Drop"] = new Clip(0.6f).Scale(window.m_print, 1.5f, 1f, Ease.BackOut).Turn(window.m_print, -12f, -3f) },
        });
        Confetti confetti = UIRaceResultBaseWindow.buildConfetti();
        // m_flag and m_place get their values while these arguments are evaluated, so nothing
        // above this statement may use them.
        return Ui.asWindow(window, Ui.window("CountryWon", 800f, 620f, StringHelper.get("race_won_title"), null,
            window.m_flag = Ui.icon("Flag", RectTransform.At(Anchor.TopLeft, 56f, -54f, 72f, 72f), null),
            window.m_place = Ui.label("Place", RectTransform.TopBar(60f, 130f, 130f, 54f), "", 36f, Theme.Ink, Anchor.Center, FontWeight.Black),
            window.m_print,
            Ui.icon("Person", RectTransform.At(Anchor.BottomLeft, 30f, 92f, 160f, 160f), "npc_mabel"),
            Ui.box("Balloon", RectTransform.BottomBar(124f, 200f, 36f, 110f), Theme.Bubble, window.m_words),
            Ui.byEnter(Ui.button("Ok", RectTransform.At(Anchor.Bottom, 0f, 22f, 250f, 70f), StringHelper.get("common_ok"), window.onClose)),
            confetti));
    }
}
