namespace Fernhoof.Client;

/// <summary>The player has another name or picture.</summary>
public class RefreshUserNameMsg : Msg
{
    public override void action() => Receivers.tell<IUserNameView>(view => view.setUserName());
}
