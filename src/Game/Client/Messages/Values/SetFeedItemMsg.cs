namespace Fernhoof.Client;

/// <summary>Feed was earned. Nothing on screen counts it.</summary>
public class SetFeedItemMsg(LocalBaseItem item) : Msg
{
    public LocalBaseItem m_item = item;

    public override void action()
    {
    }
}
