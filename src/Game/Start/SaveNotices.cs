using Fernhoof.Widgets;

namespace Fernhoof.Start;

/// <summary>What the player must hear about the saved farm.</summary>
public static class SaveNotices
{
    private const string LostKey = "FarmIsLost";

    /// <summary>The saved farm could not be read, and the player has not yet chosen to begin a new one.</summary>
    public static bool isFarmLost
    {
        get => PreferenceStore.Current.HasKey(LostKey);
        set
        {
            if (value)
                PreferenceStore.Current.SetInt(LostKey, 1);
            else
                PreferenceStore.Current.DeleteKey(LostKey);
            PreferenceStore.Current.Flush();
        }
    }

    /// <summary>Shows what went wrong while the farm was loaded, then calls back.</summary>
    public static void tell(Action done)
    {
        var problems = PreferenceStore.Current.Problems;
        if (problems.Contains(StorageProblem.StartedNew))
            isFarmLost = true;

        PreferenceStore.Current.ProblemFound += tellLater;
        if (problems.Contains(StorageProblem.PreviousCopyUsed) && !isFarmLost)
            openBox("save_previous", done);
        else
            done();
    }

    private static void tellLater(StorageProblem problem)
    {
        if (problem == StorageProblem.SaveFailed && !UIHelper.isNullInstance())
            openBox("save_failed", null);
    }

    private static void openBox(string code, Action? done) =>
        GameUIHelper.getInstance().openCenterMsgBoxFromCode("common_information", code, eResource.UIMsgBoxCommon, done);
}
