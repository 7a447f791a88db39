using Fernhoof.Widgets;

namespace Fernhoof.Online;

/// <summary>The present that comes from outside.</summary>
public static class OnlineWindows
{
    extension(GameUIHelper windows)
    {
        /// <summary>A present from outside, if one waits and the player is signed in.</summary>
        public void openGetMsgBox(Action? cb)
        {
            PlayFabHelper online = PlayFabHelper.Instance;
            if (SystemHelper.isInternetReachable() && online.IsLoggedOnPlayFab && online.FindRewardItemByName(nameof(ePresent.PresentGem)) is { } present)
            {
                string gems = StringHelper.getCommaInt(present.RemainingUses);
                windows.openCenterMsgBoxTop(StringHelper.get("present_box_title"), gems, eResource.UIMsgBoxGet, cb);
            }
        }
    }
}
