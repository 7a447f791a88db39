namespace Fernhoof.Client;

/// <summary>The player has a new level or experience.</summary>
public class SetUserLevelMsg(LevelExp userLevel) : Msg
{
    public LevelExp m_userLevel = userLevel;

    public override void action() => Receivers.tell<ITopBar>(bar => bar.setLevel(m_userLevel));
}
