namespace Fernhoof.Races;

/// <summary>The ring of the run: one attempt at each mark of the track.</summary>
public class UIRaceRunTabBar : UIRaceTabCircle
{
    public UIRaceRunTabBar() => m_tabKind = eTabKind.Race;

    public override string clickHandPlayerPrefsKey => "RaceTargetRunClickHand";

    public override void initialize(UIRaceMediator mediator)
    {
        base.initialize(mediator);
        Owner.SetActive(false);
    }

    public override void movePin(Action<eRaceTabRegion>? callback)
    {
        Owner.SetActive(true);
        setRegionCanvasGroupAlpha(1f);
        base.movePin(callback);
    }

    public void inLastTrackPosition() => Owner.SetActive(false);
}
