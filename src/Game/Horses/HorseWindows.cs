/*
 * Fills in the data for windows about horses and opens them through the UI helper. It also
 * explains a level that is too low for mating, and passes a horse's current event on to a profile
 * window.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>The windows of horses that several screens open.</summary>
public static class HorseWindows
{
    extension(GameUIHelper windows)
    {
        /// <summary>All horses, with one that something has happened to.</summary>
        public void openSelectHorseWindow(UISelectHorseWindow.eAlaram alarm, string horseUuid) => windows.openGameWindow<UIWindow>(new UISelectHorseWindowData
        {
            resourceId = eResource.UISelectHorseWindow,
            alarmType = alarm,
            alaramHorseUuid = horseUuid,
        });

        // The current window stays active beneath, and the callback travels in the window's data
        // as cbReturn.
        public void openHorseNamingWindow(string horseUuid, string horseName, Action<string>? callback) => windows.openGameWindow<UIWindow>(new UIGameNamingWindowData
        {
            resourceId = eResource.UIHorseNamingWindow,
            isInactiveCurrent = false,
            horse_uuid = horseUuid,
            horseName = horseName,
            cbReturn = callback,
        });

        // Names the same table level that isEnoughMatingLevel compares with, so the message and
        // the check agree.
        public void openMatingLevelMsgBox()
        {
            string level = StringHelper.get("label_unlock_level", GameTableHelper.instance.getMateOpenPlayerLevel());
            windows.openCenterMsgBox(StringHelper.get("common_info"), $"{StringHelper.get("system_level_low")}\n{level}", eResource.UIMsgBoxCommon, null);
        }

        /// <summary>Leads to what ends the horse's present occupation. The profile must show that horse.</summary>
        public void openTimeReduceStartFromOtherPosition(string horseUuid, UIHorseProfile profileWindow)
        {
            // The search covers shop horses and the guest as well as owned ones. An unknown uuid
            // leaves the profile untouched.
            if (ItemHelper.instance.findSelectHorseByUuid(horseUuid) is { } horse)
                profileWindow.setHorseSkipEvent(horse.itemEvent, horseUuid);
        }
    }
}
