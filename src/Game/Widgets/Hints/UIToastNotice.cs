using Fernhoof.Client;
using Fernhoof.Horses;

namespace Fernhoof.Widgets;

/// <summary>A sign that explains itself when it is touched.</summary>
public class UIToastNotice : Component
{
    /// <summary>Code of the explanation.</summary>
    public string m_toastStringCode = "";

    public virtual void onClick() => showToast();

    public void showToast()
    {
        if (m_toastStringCode.Length > 0)
            GameUIHelper.getInstance().showToast(null, StringHelper.get(m_toastStringCode), isPositive: true);
        else
            Logx.error("m_toastStringCode is null");
    }
}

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
