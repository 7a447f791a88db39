/*
 * Shows a notice about a group of horses and clears it on the server when touched. The kind of
 * notice and the horses have to be set before the click, since both are sent with the request.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>Tells that horses are worth more now. Touched, it counts as read.</summary>
public class UIHorseValueUpToastNotice : UIToastNotice
{
    public eHorseValueUpNotice m_valueUpNoticeType;

    private List<string> m_horseUuids = [];

    public eHorseValueUpNotice valueUpNotice
    {
        get => m_valueUpNoticeType;
        set => m_valueUpNoticeType = value;
    }

    public void setActive(List<string> horseUuids)
    {
        // Keeps the caller's list, not a copy: what is changed in it later is sent too.
        m_horseUuids = horseUuids;
        Owner.SetActive(true);
    }

    public override void onClick()
    {
        base.onClick();
        requestClearHorseValueUpNotice();
        Owner.SetActive(false);
    }

    public void requestClearHorseValueUpNotice() => GameServer.getInstance().request<S2C_ClearHorseValueUpNotice>(
        new C2S_ClearHorseValueUpNotice { valueUpNoticeType = m_valueUpNoticeType, horseUuids = m_horseUuids });
}
