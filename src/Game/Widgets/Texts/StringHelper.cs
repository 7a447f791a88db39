using System.Globalization;

namespace Fernhoof.Widgets;

/// <summary>All texts that players read, by code or id, and how counts, times and ranks are written.</summary>
public static class StringHelper
{
    private static GameTableHelper tables => GameTableHelper.instance;

    public static string get(string? code) => tables.getString(code);

    public static string get(string? code, params object?[] args) => tables.getString(code, args);

    /// <summary>The text of an id; its digits when there is none.</summary>
    public static string get(int stringId) => tables.getString(stringId);

    public static string get(int stringId, params object?[] args) => tables.getString(stringId, args);

    public static string get(eString text) => tables.getString((int)text);

    public static string get(eString text, params object?[] args) => tables.getString((int)text, args);

    /// <summary>The item's name; empty for an item that does not exist.</summary>
    public static string get(eItem kind, int itemId) => tables.getItemRow(kind, itemId) is { } row ? get(row.nameId) : "";

    public static string get(eTraining training) => training switch
    {
        eTraining.Speed => get("horse_status_01"),
        eTraining.Accel => get("horse_status_02"),
        eTraining.Gallop => get("horse_status_03"),
        eTraining.Endurance => get("horse_status_04"),
        eTraining.Balance => get("horse_status_05"),
        _ => "",
    };

    public static string get(eGender gender) => gender switch
    {
        eGender.Female => get("common_female"),
        eGender.Male => get("common_male"),
        _ => "",
    };

    public static string get(eItemGrade grade) => grade switch
    {
        eItemGrade.Grade0 or eItemGrade.Grade1 => get("common_normal"),
        eItemGrade.Grade2 => get("common_rare"),
        eItemGrade.Grade3 => get("common_epic"),
        eItemGrade.Grade4 => get("common_legend"),
        _ => "",
    };

    public static string get(ePreferenceTrack track) => track switch
    {
        ePreferenceTrack.Grass => get("horse_track_01"),
        ePreferenceTrack.Sand => get("horse_track_02"),
        ePreferenceTrack.Road => get("horse_track_03"),
        _ => "",
    };

    public static string levelToStr(int level) => get(eString.Level, level);

    /// <summary>How many of a thing there are.</summary>
    public static string toCount(long value, bool isDigit = false) => get("item_times", SystemHelper.toStr(value, isDigit));

    /// <inheritdoc cref="toCount(long, bool)"/>
    public static string toCount(int min, int max, bool isDigit = false) => min == max
        ? toCount(min, isDigit)
        : get("item_times", get("number_range", SystemHelper.toStr(min, isDigit), SystemHelper.toStr(max, isDigit)));

    /// <summary>From one number to another, their thousands grouped.</summary>
    public static string toRange(long min, long max) => get("number_range", getCommaInt(min), getCommaInt(max));

    /// <summary>The grades that may run; one alone is no range.</summary>
    public static string toRange(MinMax<eHorseGrade> grades) =>
        grades.min == grades.max ? getCommaInt((int)grades.min) : toRange((int)grades.min, (int)grades.max);

    /// <summary>5%, 5 % or %5.</summary>
    public static string toPercent(float percent, string format = "0")
    {
        string number = percent.ToString(format, CultureInfo.CurrentCulture);
        return LanguageHelper.language switch
        {
            eLanguage.Tr => "%" + number,
            eLanguage.De or eLanguage.Es or eLanguage.Fr or eLanguage.Ru => number + "\u00A0%",
            _ => number + "%",
        };
    }

    /// <summary>A time that is left: from a day on in days and hours.</summary>
    public static string toCoolTime(int h, int m, int s) =>
        h >= 24 ? get("common_day_hour", h / 24, h % 24) : FormattableString.Invariant($"{h:00}:{m:00}:{s:00}");

    /// <summary>The same within a sentence, as people say it: 1 h 30 min. What is left of a minute counts as a whole one.</summary>
    public static string toDuration(int h, int m, int s)
    {
        int minutes = (h * 60) + m + (s > 0 ? 1 : 0);
        (h, m) = (minutes / 60, minutes % 60);
        return h >= 24 ? toCoolTime(h, m, 0)
            : h == 0 ? get("common_minutes", m)
            : m == 0 ? get("common_hours", h)
            : get("common_hour_minute", h, m);
    }

    /// <summary>Minutes, seconds and hundredths.</summary>
    public static string getRaceTime(float raceTime)
    {
        int seconds = (int)raceTime;
        return FormattableString.Invariant($"{seconds / 60:D2}:{seconds % 60:D2}.{(int)((raceTime - seconds) * 100):D2}");
    }

    /// <summary>The place in a race as it is written: 1st.</summary>
    public static string getRanks(int ranking) => ranking is >= 1 and <= 3
        ? get(FormattableString.Invariant($"place_{ranking}"))
        : get("place_n", ranking);

    /// <summary>The place with its number in large digits, for labels with markup.</summary>
    public static string getBigRanking(int ranking)
    {
        string number = ranking.ToString(CultureInfo.InvariantCulture);
        return $"<size=70>{getRanks(ranking).Replace(number, $"<size=126>{number}</size>", StringComparison.Ordinal)}</size>";
    }

    /// <summary>A count or a price, its thousands grouped as the player's language does.</summary>
    public static string getCommaInt(long value) => value.ToString("N0", CultureInfo.CurrentCulture);
}
