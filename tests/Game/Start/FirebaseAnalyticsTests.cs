/*
 * Sends events through FirebaseAnalytics into a ListSink and compares the text that arrives, name
 * and parameters, letter by letter. The sink is static, so each case sets its own before it logs,
 * and the teardown takes it away.
 */
using Fernhoof.Base;
using Fernhoof.Farm;
using Fernhoof.Items;
using Fernhoof.Services;

namespace Fernhoof.Tests;

/// <summary>Whoever reads the reports finds an event only under its exact name.</summary>
public class FirebaseAnalyticsTests
{
    /// <summary>
    /// Each row holds a call and the text expected of it. The calls run only inside the test, once
    /// the sink is in place; an empty text means that nothing may be sent.
    /// </summary>
    private static readonly object[][] s_events =
    [
        [() => FirebaseAnalytics.logEvent(eAnalystics.None), ""],
        [() => FirebaseAnalytics.logAdsEvent(eAnalystics.None), ""],
        [() => FirebaseAnalytics.logEvent(eAnalystics.Toturial_Potential_start), "Toturial_Potential_start"],
        [() => FirebaseAnalytics.logAdsEvent(eAnalystics.Ads_chest), "Ads_Name Ads_Format=Ads_chest"],
        [() => FirebaseAnalytics.logIdEvent(eAnalystics.Race_Id_complete, 5), "Race_5_complete"],
        [() => FirebaseAnalytics.logExpansionBuildingSlot(2, 4), "Expansion_Building_2_slot_4"],
        [() => FirebaseAnalytics.logBirthCategoryEvent((eHorseGrade)3, eHorseQuality.B), "Birth_Category Birth_Category_3=3_Quality_B"],
        [() => FirebaseAnalytics.logItemCollectionEvent(eCollectionCategory.Knee, 2, 5), "Collection_Category Collection_Category_C=C_Grade_2_Level_5"],
    ];

    /// <summary>
    /// Runs after a failed case too, so no later test writes into an old list.
    /// </summary>
    [TearDown]
    public void end() => FirebaseAnalytics.sink = null;

    [TestCaseSource(nameof(s_events))]
    public void eventsHaveTheirNames(Action log, string expected)
    {
        var sink = new ListSink();
        FirebaseAnalytics.sink = sink;
        log();
        Assert.That(string.Join("|", sink.events), Is.EqualTo(expected));
    }
}
