namespace Fernhoof.Races;

/// <summary>A runner comes to a part of the track that it likes, or leaves it.</summary>
public class setMyZoneEffect(int horseNumber, bool isEnabled) : Msg
{
    public int m_horseNumber = horseNumber;
    public bool m_enable = isEnabled;

    public override void action() => UIScene.instance<IRaceHud>()?.setStartMyZone(m_horseNumber, m_enable);
}
