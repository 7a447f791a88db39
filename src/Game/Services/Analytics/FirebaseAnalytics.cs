/*
 * Builds event names and parameters from members of eAnalystics and passes them to the sink. The
 * special log methods end in one of the two logEvent overloads that take text; these trace the
 * event and then call the sink, if there is one. Control of the start lies in initialize, which
 * sets isInitialized.
 */
using System.Globalization;

namespace Fernhoof.Services;

/// <summary>Names the game's events and hands them on.</summary>
public static class FirebaseAnalytics
{
    /// <summary>Null: events only show in the trace.</summary>
    public static IAnalyticsSink? sink { get; set; }

    /// <summary>The start is over, well or not; events may be logged before.</summary>
    public static bool isInitialized { get; private set; }

    public static void initialize()
    {
        if (Logx.isActive)
            Logx.trace("Firebase initialize");
        // Without a sink there is nothing to wait for, so this is true at once; with one it stays
        // false until the answer.
        isInitialized = sink is null;
        // Answer.once lets only the first answer through and gives NoAnswer after 10 seconds, so a
        // silent sink cannot hold up the start.
        sink?.initialize(Answer.once<eAnalyticsStatus>(status =>
        {
            if (status != eAnalyticsStatus.Available && Logx.isActive)
                Logx.error("Could not resolve all Firebase dependencies: {0}", status);
            isInitialized = true;
        }, silence: eAnalyticsStatus.NoAnswer));
    }

    public static void logEvent(string name)
    {
        if (Logx.isActive)
            Logx.trace("<color=blue>------>Firebase logEvent({0})</color>", name);
        sink?.logEvent(name);
    }

    public static void logEvent(string name, string parameterName, string parameterValue)
    {
        if (Logx.isActive)
            Logx.trace("<color=blue>------>Firebase logEvent({0}, {1}, {2})</color>", name, parameterName, parameterValue);
        sink?.logEvent(name, new EventParameter(parameterName, parameterValue));
    }

    public static void logEvent(eAnalystics analystics)
    {
        if (analystics != eAnalystics.None)
            logEvent(analystics.ToString());
    }

    /// <summary>
    /// The event name is the same for each member, Ads_Name; the member itself goes in as the value
    /// of Ads_Format.
    /// </summary>
    public static void logAdsEvent(eAnalystics analystics)
    {
        if (analystics != eAnalystics.None)
            logEvent(nameof(eAnalystics.Ads_Name), nameof(eAnalystics.Ads_Format), analystics.ToString());
    }

    /// <summary>The member's name with the number in place of "Id".</summary>
    public static void logIdEvent(eAnalystics analystics, int id) => logEvent(fill(analystics, "Id", id));

    /// <summary>
    /// Grade 2 gives the event Birth_Category with the parameter Birth_Category_2, whose value is
    /// "2_Quality_" and the quality's name.
    /// </summary>
    public static void logBirthCategoryEvent(eHorseGrade grade, eHorseQuality quality) =>
        logEvent(nameof(eAnalystics.Birth_Category), fill(eAnalystics.Birth_Category_Id, "Id", (int)grade),
            string.Create(CultureInfo.InvariantCulture, $"{(int)grade}_Quality_{quality}"));

    /// <summary>
    /// Kind 2 and slot 3 give Expansion_Building_2_slot_3: fill puts in the slot, then Kind is
    /// replaced.
    /// </summary>
    public static void logExpansionBuildingSlot(int kind, int slot) =>
        logEvent(fill(eAnalystics.Expansion_Building_Kind_slot_Id, "Id", slot)
            .Replace("Kind", kind.ToString(CultureInfo.InvariantCulture), StringComparison.Ordinal));

    private static string fill(eAnalystics analystics, string place, int number) =>
        analystics.ToString().Replace(place, number.ToString(CultureInfo.InvariantCulture), StringComparison.Ordinal);
}
