/*
 * Asks the store page for its version through the base class, with the number of tries and the
 * time limit from the game settings. If an update is needed, the shared message box of
 * GameAndroidAppUpdateHelper opens; if not, the game goes on at once.
 */
using Fernhoof.Services;

namespace Fernhoof.Start;

/// <summary>The same offer, for a version that is read from the game's page in the store.</summary>
public class GameAndroidVersionChecker : AndroidVersionChecker
{
    /// <inheritdoc cref="GameAndroidAppUpdateHelper.check"/>
    public static void check(Component component, Action notUpdateCallback)
    {
        if (Logx.isActive)
        {
            Logx.assert(component is not null, "mono is null");
            Logx.assert(notUpdateCallback is not null, "notUpdateCallback is null");
        }

        var settings = GameSettings.instance.versionCheck;
        new GameAndroidVersionChecker().check(component!, settings.checkCount, settings.timeOut, (needUpdate, playStoreVersion) =>
        {
            Logx.trace("playStoreVersion {0}", playStoreVersion);
            // The callback is what lets the game go on, so both branches must lead to it: the box
            // runs it for either button.
            if (needUpdate)
                openUpdateMsgBox(notUpdateCallback!);
            else
                notUpdateCallback!();
        });
    }

    public static void openUpdateMsgBox(Action notUpdateCallback) => GameAndroidAppUpdateHelper.openUpdateMsgBox(notUpdateCallback);
}
