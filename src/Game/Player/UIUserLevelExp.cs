using Fernhoof.Online;
using Fernhoof.Widgets;

namespace Fernhoof.Player;

/// <summary>The player's level, name and picture.</summary>
public class UIUserLevelExp : UILevelExp
{
    public Label? m_userName;
    public Image? m_userAvatar;

    public override string levelToString(int level) => FormattableString.Invariant($"{level}");

    public void setUserName(string name)
    {
        if (m_userName is not null)
            m_userName.Text = name;
    }

    /// <summary>Shows the picture that the player has chosen; the old one stays while there is none.</summary>
    public void setUserAvatar()
    {
        PlayFabHelper.Instance.getMyAvatar(sprite =>
        {
            if (sprite is not null && m_userAvatar.IsAlive())
                m_userAvatar.Sprite = sprite;
        });
    }
}
