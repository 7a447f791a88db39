using Fernhoof.Services;

namespace Fernhoof.Start;

/// <summary>Asks whether the game may remind the player, where the system wants that.</summary>
public static class NotificationPermissionChecker
{
    public const string PostNotifications = "android.permission.POST_NOTIFICATIONS";

    /// <summary>Does not wait for the player's choice.</summary>
    public static void check()
    {
        var service = NotificationHelper.instance.service;
        if (AndroidVersion.isTiramisuAndAbove() && !service.hasPermission(PostNotifications))
            service.requestPermission(PostNotifications);
    }
}
