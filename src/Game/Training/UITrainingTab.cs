using Fernhoof.Widgets;

namespace Fernhoof.Training;

/// <summary>What a horse can be trained in; its ids are <see cref="eTraining"/> values.</summary>
public class UITrainingTab : UITab
{
    public Action<eTraining>? cbReturnTab { get; set; }

    public override void setTab(int tabItemId)
    {
        base.setTab(tabItemId);
        cbReturnTab?.Invoke((eTraining)tabItemId);
    }
}
