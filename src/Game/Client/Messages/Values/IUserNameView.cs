namespace Fernhoof.Client;

/// <summary>Shows the player's name and picture.</summary>
public interface IUserNameView
{
    void setUserName();
}
