/*
 * Marks the exhausted runner in the interface by its number, and calls setActiveStamina as well
 * when it is the player's horse.
 */
namespace Fernhoof.Races;

/// <summary>A runner is exhausted.</summary>
public class setStamina(RaceHorse runner) : Msg
{
    public RaceHorse horse = runner;

    public override void action()
    {
        if (UIScene.instance<IRaceHud>() is not { } hud)
            return;

        hud.setStamina(horse.horseNumber);
        if (horse.isMyHorse)
            hud.setActiveStamina(true);
    }
}
