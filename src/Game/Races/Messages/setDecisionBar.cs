namespace Fernhoof.Races;

/// <summary>A runner that runs by itself tapped. Without a runner it is the player's.</summary>
public class setDecisionBar(eRaceTabRegion region, RaceHorse? runner) : Msg
{
    public eRaceTabRegion eTabRegion = region;
    public RaceHorse? horse = runner;

    public override void action()
    {
        if (UIScene.instance<IRaceHud>() is not { } hud)
            return;

        if (horse is { isMyHorse: false })
            hud.setDecision(horse.horseNumber, eTabRegion);
        else
            hud.setDicisionBar(eTabRegion);
    }
}
