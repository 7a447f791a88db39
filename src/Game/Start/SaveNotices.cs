using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Start;

/// <summary>What the player must hear about the saved farm.</summary>
public static class SaveNotices
{
    private static UIMsgBox? s_question;

    /// <summary>Shows what went wrong while the farm was loaded, then calls back.</summary>
    public static void tell(Action done)
    {
        PreferenceStore store = PreferenceStore.Current;
        World.Current.ClosingAsked = askBeforeLoss;
        if (store.Problems.Contains(StorageProblem.PreviousCopyUsed) && !store.Problems.Contains(StorageProblem.StartedNew) && !SavedFarm.isLost)
            openBox("save_previous", tellFailing);
        else
            tellFailing();

        void tellFailing()
        {
            store.ProblemFound += tellLater;
            // The first steps of the game save too, and nobody listened yet.
            if (store.IsFailing)
                openBox("save_failed", done);
            else
                done();
        }
    }

    private static void tellLater(StorageProblem problem)
    {
        if (problem == StorageProblem.SaveFailed && !UIHelper.isNullInstance())
            openBox("save_failed", null);
    }

    /// <summary>Who closes the window twice means it, and gets out of a game that can't ask.</summary>
    private static bool askBeforeLoss()
    {
        if (s_question.IsAlive() || LocalServer.instance.saveUsedDBs())
            return false;

        s_question = GameUIHelper.getInstance().openQuitMsgBox();
        return s_question.IsAlive();
    }

    private static void openBox(string code, Action? done) =>
        GameUIHelper.getInstance().openCenterMsgBoxFromCode("common_information", code, eResource.UIMsgBoxCommon, done);
}
