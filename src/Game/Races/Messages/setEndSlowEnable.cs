namespace Fernhoof.Races;

/// <summary>The field comes to the last stretch: arms the lines that watch the finish.</summary>
public class setEndSlowEnable(bool isEnabled) : Msg
{
    public bool enable = isEnabled;

    public override void action()
    {
        if (!RaceHorseHelper.isNullInstance())
            RaceHorseHelper.instance.setEndSlowEnable(enable);
    }
}
