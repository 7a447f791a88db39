/*
 * Announces a started training and closes itself. initialize picks the icons to show, the end of
 * the opening animation starts coLeave, and that calls onClose after ShownTime.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Training;

/// <summary>Off to the training ring! It goes by itself.</summary>
public partial class UITrainingActionWindow : UIGameWindow
{
    private const float ShownTime = 1.4f;

    private readonly List<(eTraining stat, SceneObject icon)> m_icons = [];

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // Data of another type, or none, gives an empty list and so hides all the icons.
        List<eTraining> trained = (data as UITrainingActionWindowData)?.trainingTypes ?? [];
        foreach (var (stat, icon) in m_icons)
            icon.SetActive(trained.Contains(stat));
        GameSoundHelper.post(eSfxId.SF_Training_start);
    }

    /// <summary>It can't be sent away.</summary>
    public override void back()
    {
    }

    public override void onAnimationOpenEndEvent()
    {
        base.onAnimationOpenEndEvent();
        StartRoutine(coLeave());
    }

    private System.Collections.IEnumerator coLeave()
    {
        yield return Wait.RealSeconds(ShownTime);
        onClose();
    }
}
