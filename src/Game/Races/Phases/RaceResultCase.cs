using Engine.Rendering;
using Fernhoof.Services;

namespace Fernhoof.Races;

/// <summary>The player's horse shows itself, and the interface tells what it won. Nothing follows but another scene.</summary>
public class RaceResultCase : RaceCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        scene.beginRaceResultCase();
        ui?.beginResultCase(args is [Texture photo, ..] ? photo : null);
        if (RaceHorseHelper.instance.raceMode == eRaceMode.Normal)
            FirebaseAnalytics.logIdEvent(eAnalystics.Race_Id_complete, scene.raceId);
    }
}
