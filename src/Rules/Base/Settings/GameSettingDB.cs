/*
 * Keeps one working counter in the save, chosen by eGameSetting and passed in and out as
 * culture-independent text. The get and increase requests reach it through getValue and incValue.
 * A type other than RaceTargetGuideShowCount leaves the stored data unchanged in every method.
 */
using System.Globalization;

namespace Fernhoof.Base;

/// <summary>Counters of the game's guides. All but the first are only kept for saved games that hold them.</summary>
public class GameSettingDB : LocalDB
{
    public enum eGameSetting
    {
        RaceTargetGuideShowCount = 0,
    }

    [Serialized] private int m_raceTargetGuideShowCount;
#pragma warning disable CS0169 // read from saved games and written back, used by nothing
    [Serialized] private bool m_isSpinModeFirstEnter;
    [Serialized] private bool m_isSpinModeFirstRace;
    [Serialized] private int m_spinChanceBetCount;
    [Serialized] private int m_spinCashBetCount;
    [Serialized] private bool m_isSpecialPackageFirstGoldCash;
    [Serialized] private bool m_isSpecialPackageFirstHorse01;
    [Serialized] private bool m_isSpecialPackageFirstHorse02;
#pragma warning restore CS0169

    /// <summary>
    /// Null means that the type has no counter, which differs from a counter at "0"; the request
    /// handlers turn null into an empty text.
    /// </summary>
    public string? getValue(eGameSetting type) =>
        type == eGameSetting.RaceTargetGuideShowCount ? m_raceTargetGuideShowCount.ToString(CultureInfo.InvariantCulture) : null;

    /// <summary>A text that is no number changes nothing.</summary>
    public void setValue(eGameSetting type, string value)
    {
        // NumberStyles.Integer allows a sign and outer spaces, so " -3 " stores -3, while "2.5" or
        // "1,000" keeps the old count.
        if (type == eGameSetting.RaceTargetGuideShowCount
            && int.TryParse(value, NumberStyles.Integer, CultureInfo.InvariantCulture, out int count))
        {
            m_raceTargetGuideShowCount = count;
        }
    }

    public void resetValue(eGameSetting type)
    {
        if (type == eGameSetting.RaceTargetGuideShowCount)
            m_raceTargetGuideShowCount = 0;
    }

    public void incValue(eGameSetting type)
    {
        // Only this method reports an unknown type, and only while logging is active.
        if (type == eGameSetting.RaceTargetGuideShowCount)
            m_raceTargetGuideShowCount++;
        else if (Logx.isActive)
            Logx.error("Failed inc game setting value, type {0}", type);
    }
}
