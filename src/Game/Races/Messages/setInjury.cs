/*
 * Marks the injured runner in the interface by its number, and calls setActiveInjury as well when
 * it is the player's horse.
 */
namespace Fernhoof.Races;

/// <summary>A runner was injured.</summary>
public class setInjury(RaceHorse runner) : Msg
{
    public RaceHorse horse = runner;

    public override void action()
    {
        if (UIScene.instance<IRaceHud>() is not { } hud)
            return;

        hud.setInjury(horse.horseNumber);
        if (horse.isMyHorse)
            hud.setActiveInjury(true);
    }
}
