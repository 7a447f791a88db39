/*
 * Carries a horse's new name to the screen: each view that shows this horse gets the name itself,
 * while the horse room window is sent only the uuid.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>A horse has a new name.</summary>
public class SetHorseNameMsg(string horseName, string horseUuid) : Msg
{
    public string m_horseName = horseName;
    public string m_horseUuid = horseUuid;

    public override void action()
    {
        Receivers.tell<IHorseView>(view =>
        {
            if (view.horseUuid == m_horseUuid)
                view.setName(m_horseName);
        });
        if (!UIHelper.isNullInstance())
            GameUIHelper.getInstance().sendMessageUI(eResource.UIHorseRoomWindow, eMessageUI.ChangeName, m_horseUuid);
    }
}
