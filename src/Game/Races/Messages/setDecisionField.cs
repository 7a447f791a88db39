namespace Fernhoof.Races;

/// <summary>Shows the field ahead of a runner in which it decides, or hides it.</summary>
public class setDecisionField(bool isEnabled, RaceHorse runner) : Msg
{
    public bool enable = isEnabled;
    public RaceHorse horse = runner;

    public override void action()
    {
        if (!RaceHorseHelper.isNullInstance())
            RaceHorseHelper.instance.setDecisionField(enable, horse);
    }
}
