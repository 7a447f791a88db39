/*
 * Shows a clock bubble that counts down in whole seconds. initialize unpacks its data and passes
 * it to startCoolTime, which turns the duration into an end time for the inner UICoolTime. build
 * supplies that inner part, so the bubble has to come from the template.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Care;

/// <summary>How many seconds are left to call the horse to a treat on the pasture.</summary>
public class UIHorseFollowEventCoolTime : UIHud
{
    private UICoolTime m_coolTime = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // The cast throws for another data class, so open this bubble with
        // UIHorseFollowEventCoolTimeData.
        var follow = (UIHorseFollowEventCoolTimeData)data;
        startCoolTime(follow.coolTime, follow.callback);
    }

    public void startCoolTime(int seconds, Action? callback) =>
        m_coolTime.start(TimeHelper.getCoolTime(seconds), callback, null, static (_, _, second) => FormattableString.Invariant($"{second}"));

    public void stopCoolTime() => m_coolTime.stop();

    [Template("UI/Prefab/UIHorseFollowEventCoolTime")]
    private static SceneObject build()
    {
        var bubble = new UIHorseFollowEventCoolTime { m_openSfxId = eSfxId.None, m_closeSfxId = eSfxId.None };
        return CountdownBubble.build(nameof(UIHorseFollowEventCoolTime), bubble, "icon_clock", null, out bubble.m_coolTime);
    }
}
