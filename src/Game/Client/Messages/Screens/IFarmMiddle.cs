namespace Fernhoof.Client;

/// <summary>What a timer of the farm screen rings for.</summary>
public enum eFarmCoolTimeAlarm
{
    None,
    CollectIncome,
    OpenBox,
}

/// <summary>What messages ask of the middle of the farm screen: missions, alarms and icons over the horses.</summary>
public interface IFarmMiddle
{
    /// <summary>The player takes pictures of the horses.</summary>
    bool isPhotoMode { get; }

    /// <summary>Shows what the pasture earns.</summary>
    void clickIncomeButton();

    void refreshMission();

    void applyCoolTimeAlarm(string uuid, eFarmCoolTimeAlarm type);

    void checkCoolTimeAlarm();

    void setEnableHorseIcon(bool isEnabled);

    void setPictureModeManually(bool isEnabled);

    void refreshCrownRewardPanel();
}
