/*
 * Builds the guide window from code: a title, a text, a grade heading between two page buttons,
 * and a column of talent lines. The window object is made first, because the buttons take its
 * methods as handlers and the builders store widgets in its fields. The other part of the class
 * fills those widgets a page at a time, so build has to run before a page is set.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public partial class UIPotentialGuideWindow
{
    /// <summary>
    /// Also the most talents a page can show, since setAbility fills only the lines made here.
    /// </summary>
    private const int LineCount = 4;

    [Template("UI/Prefab/UIPotentialGuideWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UIPotentialGuideWindow();
        return Ui.asWindow(window, Ui.window("UIPotentialGuideWindow", 620f, 500f, StringHelper.get("guide_potential_title"), window.onClose,
            Ui.paragraph("Description", RectTransform.TopBar(84f, 44f, 44f, 52f), StringHelper.get("guide_potential"), 20f, align: Anchor.Center),
            Ui.iconButton("Previous", RectTransform.At(Anchor.TopLeft, 40f, -146f, 58f, 58f), "mark_back", window.onPevPage, eButtonLook.Calm),
            window.m_horseGrade = Ui.horseGrade("Grade", RectTransform.At(Anchor.Top, 0f, -154f, 280f, 42f), Anchor.Center),
            Ui.iconButton("Next", RectTransform.At(Anchor.TopRight, -40f, -146f, 58f, 58f), "mark_next", window.onNextPage, eButtonLook.Calm),
            Ui.box("Ground", RectTransform.Fill(36f, 218f, 36f, 30f), Theme.Hollow,
                Ui.column("Lines", RectTransform.Fill(12f, 12f, 12f, 12f), 7f, fits: false, Enumerable.Range(1, LineCount).Select(number => line(window, number))))));
    }

    /// <summary>
    /// Adds its labels to m_abilities as it makes them, so that list follows the numbers 1 to 4 and
    /// entry 0 is the top line.
    /// </summary>
    private static SceneObject line(UIPotentialGuideWindow window, int number)
    {
        Label name = Ui.label("Name", RectTransform.Fill(62f, 4f, 110f, 4f), "", 23f, Theme.Ink, Anchor.Left);
        Label probability = Ui.label("Probability", RectTransform.RightBar(90f, 4f, 4f, 18f), "", 25f, Theme.Ink, Anchor.Right, FontWeight.Black);
        Box row = Ui.box($"Line{number}", RectTransform.TopBar(50f), Theme.Row, Ui.icon("Star", RectTransform.At(Anchor.Left, 16f, 0f, 32f, 32f), "mark_star"), name, probability);
        window.m_abilities.Add(new Ability(row, name, probability));
        return row;
    }
}
