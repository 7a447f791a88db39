using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>Gives the label beside it a text of the string table when it wakes. An unknown code leaves the label as it is.</summary>
public class UIApplyDBString : Component
{
    public string m_code = "";

    public void apply()
    {
        if (Logx.isActive)
            Logx.assert(m_code.Length > 0, "string idx is zero");
        if (GetComponent<Label>() is not { } label)
        {
            Logx.error("text is null, name {0}", Owner.Name);
            return;
        }

        string text = StringHelper.get(m_code);
        if (text == m_code)
            Logx.error("Wrong code / Parenets.parentsName : {0}, ParenetsName : {1}, name : {2}, code : {3}", Owner.Parent?.Parent?.Name, Owner.Parent?.Name, Owner.Name, m_code);
        else
            label.Text = text;
    }

    protected override void OnWake() => apply();
}
