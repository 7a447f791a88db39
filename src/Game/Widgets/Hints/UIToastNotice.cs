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
