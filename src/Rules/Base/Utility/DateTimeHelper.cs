using System.Globalization;

namespace MurvexHelper;

/// <summary>Dates as text, the same on every computer.</summary>
public static class DateTimeHelper
{
    private static readonly CultureInfo m_culture = CultureInfo.InvariantCulture;

    public static bool tryParse(string? text, out DateTime date) =>
        DateTime.TryParse(text, m_culture, DateTimeStyles.None, out date);

    public static bool tryParseExact(string? text, string format, out DateTime date) =>
        DateTime.TryParseExact(text, format, m_culture, DateTimeStyles.None, out date);

    /// <summary>For texts that are known to be dates; others raise an error.</summary>
    public static DateTime parse(string text) => DateTime.Parse(text, m_culture);

    /// <summary>Like <see cref="parse"/>, and the earliest date there is for no text.</summary>
    public static DateTime toDateTime(string? text) => Convert.ToDateTime(text, m_culture);

    /// <summary>Month/day/year hours:minutes:seconds; <see cref="tryParse"/> reads it back.</summary>
    public static string toString(DateTime date) => date.ToString(m_culture);

    public static string toString(DateTime date, string format) => date.ToString(format, m_culture);
}
