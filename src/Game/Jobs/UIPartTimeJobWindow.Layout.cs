/*
 * Builds the window with one card for each job id, in the order of Enum.GetValues.
 * requestGetPartTimeJobs() pairs cards and server jobs by position, so both orders must match, or
 * a card shows another job's picture.
 */
using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

public partial class UIPartTimeJobWindow
{
    private const float CardWidth = 300f;

    [Template("UI/Prefab/UIPartTimeJobWindow")]
    private static SceneObject build()
    {
        var window = new UIPartTimeJobWindow { m_items = [.. Enum.GetValues<ePartTimeJobId>().Select(static job => UIPartTimeJobItem.build(job, CardWidth))] };
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UIPartTimeJobWindow", 1040f, 540f, StringHelper.get("label_jobs"), window.onClose,
            Ui.row("Jobs", RectTransform.Fill(40f, 62f, 40f, 34f), 30f, Anchor.Center, window.m_items.Select(static item => item.Owner)))));
    }
}
