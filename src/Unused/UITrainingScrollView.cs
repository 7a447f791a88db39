/*
 * Holds rows for training courses and can also build rows for horses in a stall, as both builders
 * are given to it. initialize clears the list and adds nothing itself.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>A list of training courses. It begins empty; whoever offers courses adds them.</summary>
public class UITrainingScrollView : UIScrollView
{
    public override void initialize(BaseData? baseData)
    {
        // Clears what an earlier use left, so that opening the list again does not show old
        // courses.
        Dispose(true);
        base.initialize(baseData);
    }

    [Template("UI/Prefab/UITrainingScrollView")]
    private static SceneObject build()
    {
        ScrollRect list = Ui.list(nameof(UITrainingScrollView), RectTransform.Fill(), 10f);
        list.Owner.Add(new UITrainingScrollView { m_itemPrefabs = [UITrainingScrollItem.build, UITrainScrollItem.build] });
        return list.Owner;
    }

    public sealed class Data : BaseData
    {
        public int horseLevel;
        public eTraining trainingType;
    }
}
