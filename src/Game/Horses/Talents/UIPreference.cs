using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>Where in the field a horse likes to run.</summary>
public class UIPreference : Component
{
    public Label? m_txtPrefer;

    /// <summary>From the front to the back; the horse's place is the one that is shown.</summary>
    public List<SceneObject> m_preferIcons = [];

    public void initialize(ePreferencePosition position)
    {
        if (m_txtPrefer is null)
            return;

        if (position is < ePreferencePosition.One or > ePreferencePosition.Four)
        {
            if (Logx.isActive)
                Logx.warn("Invalid preference {0}", position);
            return;
        }

        m_txtPrefer.Text = StringHelper.get(FormattableString.Invariant($"horse_preference_{(int)position:00}"));
        setActivePreferIcons(position);
    }

    public void setActivePreferIcons(ePreferencePosition position)
    {
        for (int i = 0; i < m_preferIcons.Count; i++)
            m_preferIcons[i].SetActive(i == (int)position - 1);
    }
}
