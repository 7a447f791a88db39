using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The ring of the count-down: three attempts, and off they go.</summary>
public class UIRaceStartTabBar : UIRaceTabCircle
{
    public override string clickHandPlayerPrefsKey => "RaceTargetStartClickHand";

    /// <summary>Whoever is being taught tries again after a miss.</summary>
    public override void decCount(eRaceTabRegion region)
    {
        if (region == eRaceTabRegion.Miss && UITutorialManager.orNull is { } manager && manager.isCurTutorialStatus(eTutorialType.Farm))
            createRetryStep();
        else
            base.decCount(region);
    }

    /// <summary>Explains the ring again; then the same count comes again.</summary>
    private void createRetryStep()
    {
        var step = new SceneObject($"UITutorial{eTutorialId.RaceCountDownRetry}", new RectTransform());
        UIHelper.setParent(Owner, step, SetParentOption.notFullAndReset());
        var tutorial = step.Add(new UITutorial
        {
            tutorialType = eTutorialType.Farm,
            id = (int)eTutorialId.RaceCountDownRetry,
            isPause = true,
            isUpContent = true,
            isFullAndReset = true,
            hide = UITutorial.eHide.Bg,
            contentAnchor = UITutorialManager.eAnchor.CT,
            skipAnchor = UITutorialManager.eAnchor.RB,
            enableDelay = 0.1f,
            destroyCallback = step.Destroy,
        });
        tutorial.startEnable(isCurrent: true);
    }
}
