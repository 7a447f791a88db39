/*
 * Carries the length of the countdown and its callback to UIHorseFollowEventCoolTime.initialize.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Care;

public class UIHorseFollowEventCoolTimeData : UIHudData
{
    /// <summary>Seconds.</summary>
    public int coolTime;

    /// <summary>Time is up.</summary>
    public Action? callback;
}
