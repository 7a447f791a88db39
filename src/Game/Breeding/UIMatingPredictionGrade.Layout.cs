/*
 * Builds the row of six grade cells and returns the component that fills them. The cells enter the
 * list from the lowest grade up, because setGradePercent takes the place in the list plus one as
 * the grade.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

public partial class UIMatingPredictionGrade
{
    private const int Grades = 6;

    public static UIMatingPredictionGrade create(RectTransform rect)
    {
        var prediction = new UIMatingPredictionGrade();
        SceneObject row = Ui.row("Grades", rect, 6f, Anchor.Center);
        // A row 500 wide gives 500 / 6 - 6, about 77.3 for a cell; six cells and five gaps of 6
        // then take 494.
        float wide = (rect.SizeDelta.X / Grades) - 6f;
        for (int i = 0; i < Grades; i++)
        {
            var cell = new PredictionGrade
            {
                m_outline = Ui.box("Outline", RectTransform.Fill(), Theme.RowChosen).Owner,
                m_grade = Ui.bold("Grade", RectTransform.At(Anchor.Top, 0f, -13f, 46f, 30f), "", 23f, Color.Hex(0x9C4A10)),
                m_probability = Ui.label("Probability", RectTransform.BottomBar(30f, 0f, 0f, 5f), "", 22f, Theme.Ink, Anchor.Center, FontWeight.Black),
            };
            cell.m_gameObject = Ui.group($"Grade{i + 1}", new RectTransform { SizeDelta = new(wide, rect.SizeDelta.Y) },
                cell.m_outline, Ui.icon("Star", RectTransform.At(Anchor.Top, 0f, -4f, 48f, 48f), "mark_star"), cell.m_grade, cell.m_probability);
            // Nothing stands out until setGradePercent has found the highest grade with a chance.
            cell.m_outline.SetActive(false);
            cell.m_gameObject.SetParent(row, keepWorld: false);
            prediction.m_predictionGrades.Add(cell);
        }

        return row.Add(prediction);
    }
}
