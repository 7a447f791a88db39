/*
 * Parses and formats dates with the invariant culture, so the system language changes neither
 * reading nor writing. Both parsers answer false and set DateTime.MinValue on null or unreadable
 * text.
 */
using System.Globalization;

namespace MurvexHelper;

/// <summary>Dates as text, the same on every computer.</summary>
public static class DateTimeHelper
{
    private static readonly CultureInfo m_culture = CultureInfo.InvariantCulture;

    public static bool tryParse(string? text, out DateTime date) =>
        DateTime.TryParse(text, m_culture, DateTimeStyles.None, out date);

    /// <summary>
    /// With yyyy-MM-dd, a month of one digit fails.
    /// </summary>
    public static bool tryParseExact(string? text, string format, out DateTime date) =>
        DateTime.TryParseExact(text, format, m_culture, DateTimeStyles.None, out date);

    /// <summary>Month/day/year hours:minutes:seconds; <see cref="tryParse"/> reads it back.</summary>
    public static string toString(DateTime date) => date.ToString(m_culture);

    public static string toString(DateTime date, string format) => date.ToString(format, m_culture);
}
