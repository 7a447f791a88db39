/*
 * Counts down a treatment in a bubble placed in the scene. The static open hands the event, the
 * end time and the place to CountdownBubble; initialize then starts the countdown, or ends the
 * cure at once if the time has already passed. Both ways lead to endCure, which asks the server to
 * finish the cure without an item. A touch goes another way and opens the cure window for the same
 * event.
 */
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>A bubble that counts a treatment down. At its end the horse is well; a touch offers medicine.</summary>
public class UIHorseCureCoolTime : UIHud
{
    private UICoolTime m_coolTime = null!;
    private eItemEvent m_horseEvent;

    public static void open(eItemEvent horseEvent, long coolTime, SceneObject? positionDummy) => CountdownBubble.open<UIHorseCureCoolTime>(
        new UIHorseCureCoolTimeData { resourceId = eResource.UIHorseCureCoolTime, horseEvent = horseEvent, coolTime = coolTime, positionDummy = positionDummy });

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        var cure = (UIHorseCureCoolTimeData)data;
        m_horseEvent = cure.horseEvent;
        // A countdown of nothing would never tell its end.
        if (TimeHelper.isCoolTime(cure.coolTime))
            m_coolTime.start(cure.coolTime, endCure);
        else
            endCure();
    }

    public void onClick() => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UICureWindowData
    {
        resourceId = eResource.UICureWindow,
        horseEvent = m_horseEvent,
        isEnableShowAd = false,
    });

    /// <summary>
    /// Owner.Destroy is handed over as a callback, so requestEndCure decides when the bubble goes.
    /// </summary>
    private void endCure() => GameServer.getInstance().requestEndCure(m_horseEvent, isUseItem: false, Owner.Destroy);

    [Template("UI/Prefab/UIHorseCureCoolTime")]
    private static SceneObject build()
    {
        var bubble = new UIHorseCureCoolTime { m_openSfxId = eSfxId.None, m_closeSfxId = eSfxId.None };
        return CountdownBubble.build(nameof(UIHorseCureCoolTime), bubble, "icon_event_injury", bubble.onClick, out bubble.m_coolTime);
    }
}
