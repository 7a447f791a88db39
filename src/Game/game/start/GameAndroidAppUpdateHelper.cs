namespace Fernhoof;

/// <summary>Offers a newer version before the game begins.</summary>
public static class GameAndroidAppUpdateHelper
{
    /// <summary>Calls back once the player has decided, or when there is nothing new.</summary>
    public static void check(Component host, Action done)
    {
        var checker = new AndroidAppUpdateHelper();
        checker.check(host, isNew =>
        {
            if (isNew)
                openUpdateMsgBox(checker.update!, done);
            else
                done();
        });
    }

    private static void openUpdateMsgBox(AppUpdate update, Action done) => GameUIHelper.getInstance().openOkCancelMsgBox(
        StringHelper.get("common_information"),
        StringHelper.get("system_app_update"),
        eResource.UIMsgBoxCommon,
        () =>
        {
            SystemHelper.openUrl(update.url);
            done();
        },
        done);
}
