/*
 * Builds the window that introduces a horse, and stores the controls that initialize fills later
 * in fields of the window. The stage on the left holds portrait, gender, name, grade and quality;
 * the column beside it holds total, bars, track, preference, talents and mate chance. m_standing
 * and m_best take nearly the same place at the bottom, which works because setStanding shows at
 * most one of them.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public partial class UIHorseCreateWindow
{
    [Template("UI/Prefab/UIHorseCreateWindow")]
    [Layer(eUIPos.Top)]
    private static SceneObject build()
    {
        var window = new UIHorseCreateWindow();
        // Rows are placed by hand: the stat bars start 112 down and are 210 high, so they end at
        // 322, and the track row starts at 336. A higher block of bars has to push down what
        // follows. No close action is given to the window, so the Ok button is what calls onClose.
        SceneObject tree = Ui.window("UIHorseCreateWindow", 1000f, 600f, StringHelper.get("label_new"), null,
            Ui.box("Stage", RectTransform.LeftBar(420f, 56f, 34f, 34f), Theme.well(Color.Hex(0x7FCB7A)),
                window.m_horseIcon = Ui.portrait("Horse", RectTransform.Fill(8f, 90f, 8f, 8f)),
                window.m_horseGender = Ui.gender(RectTransform.At(Anchor.TopLeft, 14f, -14f, 40f, 40f)),
                window.m_horseName = Ui.bold("Name", RectTransform.TopBar(44f, 62f, 84f, 10f), "", 32f, Color.Hex(0x1D6A2B), Anchor.Left),
                window.m_horseGrade = Ui.horseGrade("Grade", RectTransform.At(Anchor.TopLeft, 18f, -60f, 220f, 30f)),
                window.m_horseQuality = Ui.quality("Quality", RectTransform.At(Anchor.TopRight, -12f, -10f, 64f, 64f))),
            Ui.box("TotalGround", RectTransform.TopBar(48f, 484f, 34f, 56f), Theme.Pill,
                Ui.label("Title", RectTransform.Fill(20f, 0f, 140f, 2f), StringHelper.get("horse_abilities"), 22f, Color.White, Anchor.Left),
                window.m_totalStat = Ui.label("Total", RectTransform.Fill(200f, 0f, 20f, 2f), "", 26f, Theme.Star, Anchor.Right, FontWeight.Black)),
            window.m_barAbility = Ui.statBars("Stats", RectTransform.TopBar(210f, 484f, 34f, 112f), UIGaugeAdd.eValueDisplay.CurrentMax),
            window.m_trackIcon = Ui.icon("TrackIcon", RectTransform.At(Anchor.TopLeft, 484f, -336f, 34f, 34f), null),
            window.m_trackName = Ui.label("TrackName", RectTransform.At(Anchor.TopLeft, 526f, -336f, 150f, 34f), "", 20f, Theme.Ink, Anchor.Left),
            window.m_preference = Ui.preference("Preference", RectTransform.At(Anchor.TopLeft, 696f, -336f, 270f, 34f)),
            window.m_potential = Ui.potential("Talents", RectTransform.At(Anchor.TopLeft, 484f, -386f, 160f, 34f)),
            window.m_mateChance = Ui.mateChance("MateChance", RectTransform.At(Anchor.TopLeft, 696f, -382f, 270f, 42f), canRenew: false),
            window.m_standing = Ui.label("Standing", RectTransform.TopBar(44f, 484f, 34f, 438f), "", 22f, Theme.InkSoft),
            window.m_best = Ui.box("Best", RectTransform.TopBar(46f, 484f, 34f, 436f), Theme.RowChosen,
                Ui.icon("Star", RectTransform.At(Anchor.Left, 14f, 0f, 34f, 34f), "mark_star"),
                Ui.label("Text", RectTransform.Fill(56f, 0f, 16f, 2f), StringHelper.get("horse_best_trained"), 22f, weight: FontWeight.Black)).Owner,
            Ui.byEnter(Ui.button("Ok", RectTransform.At(Anchor.BottomRight, -110f, 34f, 260f, 72f), StringHelper.get("common_ok"), window.onClose)));
        // A name is typed by a player, so it is shown as plain text. m_totalStat is left out here,
        // because setTotalStat writes tags into it.
        window.m_horseName.HasMarkup = false;
        // This line quotes the name of another horse, so the same holds for it.
        window.m_standing.HasMarkup = false;
        return Ui.asWindow(window, tree);
    }
}
