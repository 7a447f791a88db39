namespace Fernhoof.Online;

/// <summary>Who vouches for a player at sign-in.</summary>
public enum eSocialMedia
{
    Guest = 0,
    Google = 1,
    Apple = 2,
}
