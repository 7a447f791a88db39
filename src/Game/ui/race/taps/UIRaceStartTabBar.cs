namespace Fernhoof;

/// <summary>The ring of the count-down: three attempts, and off they go.</summary>
public class UIRaceStartTabBar : UIRaceTabCircle
{
    public override string clickHandPlayerPrefsKey => "RaceTargetStartClickHand";

    /// <summary>Whoever is being taught tries again after a miss.</summary>
    public override void decCount(eRaceTabRegion region)
    {
        if (region == eRaceTabRegion.Miss && World.FindComponent<ITutorial>() is { } tutorial && tutorial.isCurTutorialStatus(eTutorialType.Farm))
            tutorial.retryCountDown(Owner);
        else
            base.decCount(region);
    }
}
