using Fernhoof.Client;
using Fernhoof.Races;

namespace Fernhoof.Simulation;

/// <summary>Plays as a person does: taps some time after each ring comes, well or badly, and gallops when the gauge holds enough.</summary>
public class RaceTapper : UIScene, IRaceHud
{
    // The ring needs a moment to close, and what a tap earned another one to reach the gauge.
    private const float TapDelay = 2.5f;
    private const float GallopGauge = 30f;
    private const int CountDownTaps = 3;

    /// <summary>How often it hits perfect and good, as weights of the regions.</summary>
    public float[] m_skill = [];

    /// <summary>Hits perfect most of the time.</summary>
    public static RaceTapper good() => new() { m_skill = [70f, 25f, 5f] };

    /// <summary>Hits or nearly hits most of the time.</summary>
    public static RaceTapper average() => new() { m_skill = [45f, 35f, 20f] };

    /// <summary>Sits still.</summary>
    public static RaceTapper none() => new();

    private static RaceSettingRow setting => GameTableHelper.instance.getRow<RaceSettingRow>(eTable.RaceSettings, 1)!;

    /// <summary>The gates open. What the taps of the count-down earned, which no simulation waits for, is in the gauge by now.</summary>
    public void beginRunCase(int horseCount, int raceId, int realTrackLength)
    {
        if (m_skill.Length == 0)
            return;

        for (int i = 0; i < CountDownTaps; i++)
            RaceHorseHelper.instance.setMyHorseGallop(setting.getStartChargeCount(hit()));
    }

    /// <summary>The ring comes.</summary>
    public void moveRaceTab()
    {
        if (m_skill.Length > 0)
            After(TapDelay, tap);
    }

    public void setSpeedText()
    {
        RaceHorse? horse = RaceHorseHelper.instance.getMyHorse();
        if (m_skill.Length == 0 || horse is null || horse.GallopStatus == eHorseStatus.Accel)
            return;

        bool isLast = horse.trackPosition == RaceHorse.eTrackPosition.Last;
        if (horse.getMyHorseStat().gallopGauge >= (isLast ? 1f : GallopGauge))
            GameMsgHelper.post(new SetGallopStatusMsg(eHorseStatus.Accel));
    }

    /// <summary>A miss earns nothing, even where the horse likes to run.</summary>
    private void tap()
    {
        if (setting.getRunChargeCount(hit()) is > 0 and var charge)
            RaceHorseHelper.instance.setMyHorseGallop(charge + RaceHorseHelper.instance.getPreferencePositionCharge());
    }

    private eRaceTabRegion hit()
    {
        var selector = new ProbabilityHelper.Selector();
        for (int i = 0; i < m_skill.Length; i++)
            selector.add(i, m_skill[i]);
        return (eRaceTabRegion)selector.selectId();
    }
}
