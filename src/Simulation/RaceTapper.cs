using Fernhoof.Client;
using Fernhoof.Races;

namespace Fernhoof.Simulation;

/// <summary>Plays as a person does: taps some time after each ring comes, well or badly, and holds the gallop button all the way.</summary>
public class RaceTapper : UIScene, IRaceHud
{
    // The ring needs a moment to close, and what a tap earned another one to reach the gauge.
    private const float TapDelay = 2.5f;
    private const int CountDownTaps = 3;

    // Who watches the field overlooks one ring in twenty.
    private const float Overlooked = 0.05f;

    private static readonly List<UIRaceTabCircle.Region> s_bands = UIRaceTabCircle.bands();

    // The middle of the golden band.
    private static readonly float s_aim = s_bands.Where(static band => band.type == eRaceTabRegion.Perfect).Average(static band => (band.start + band.end) / 2f);

    /// <summary>Two taps in three miss the middle of the golden band by no more than so many seconds. None for who never taps.</summary>
    public float? m_spread;

    /// <summary>After some weeks.</summary>
    public static RaceTapper good() => new() { m_spread = 0.045f };

    /// <summary>After some days.</summary>
    public static RaceTapper average() => new() { m_spread = 0.07f };

    /// <summary>On the first evening.</summary>
    public static RaceTapper beginner() => new() { m_spread = 0.12f };

    /// <summary>Sits still.</summary>
    public static RaceTapper none() => new();

    private static RaceSettingRow setting => GameTableHelper.instance.getRow<RaceSettingRow>(eTable.RaceSettings, 1)!;

    /// <summary>The gates open. What the taps of the count-down earned, which no simulation waits for, is in the gauge by now.</summary>
    public void beginRunCase(int horseCount, int raceId, int realTrackLength)
    {
        if (m_spread is null)
            return;

        for (int i = 0; i < CountDownTaps; i++)
            RaceHorseHelper.instance.setMyHorseGallop(setting.getStartChargeCount(hit()));
    }

    /// <summary>The ring comes.</summary>
    public void moveRaceTab()
    {
        if (m_spread is not null)
            After(TapDelay, tap);
    }

    public void setSpeedText()
    {
        if (m_spread is not null && RaceHorseHelper.instance.getMyHorse() is { } horse && UIRaceGallop.canGoOn(horse))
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
        if (m_spread is not { } spread || ProbabilityHelper.isIn(Overlooked))
            return eRaceTabRegion.Miss;

        // Twelve throws added up fall as a person's taps do: most near the middle.
        float late = spread * (Enumerable.Range(0, 12).Sum(static _ => RandomSource.Current.Value) - 6f);
        return UIRaceTabCircle.judge(s_bands, s_aim - (late / UIRaceTabCircle.RingTime));
    }
}
