using Fernhoof.Horses;

namespace Fernhoof.Start;

/// <summary>
/// Reads the farm at the start. Until one has been read, or the player has given his up, the store is on trial: whatever is
/// saved meanwhile pushes out none of its copies.
/// </summary>
public static class SavedFarm
{
    private const string LostKey = "FarmIsLost";

    /// <summary>The saved farm could not be read, and the player has not yet chosen to begin a new one.</summary>
    public static bool isLost => store.HasKey(LostKey);

    private static PreferenceStore store => PreferenceStore.Current;

    /// <summary>Before the first save of a start.</summary>
    public static void protectCopies() => store.IsOnTrial = true;

    /// <summary>Calls back when the server has its databases: those of the farm, of an earlier day, or empty ones.</summary>
    public static void read(Action done)
    {
        load();
        // An earlier start may have found it lost, and ended before it could write that down.
        if (store.Problems.Contains(StorageProblem.StartedNew) || (isEmpty() && UIFarmCopies.isAnyWhole()))
        {
            store.SetInt(LostKey, 1);
            store.Flush();
        }

        if (isLost)
            UIFarmCopies.offerForLostFarm(finish);
        else
            finish(isCopyTaken: false);

        void finish(bool isCopyTaken)
        {
            // At once: the server's next save would write its empty databases over the copy.
            if (isCopyTaken)
                load();
            store.IsOnTrial = isLost;
            done();
        }
    }

    /// <summary>The player begins a new farm in the place of the lost one.</summary>
    public static void giveUp()
    {
        store.DeleteKey(LostKey);
        store.Flush();
        store.IsOnTrial = false;
    }

    private static bool isEmpty() => LocalServer.instance.request<S2C_GetHorseCount>(new C2S_GetHorseCount()) is { isSuccess: true, horseCount: 0 };

    private static void load() => LocalServer.instance.initialize(AESSettings.instance.db);
}
