using Engine.Rendering;

namespace Fernhoof.Online;

/// <summary>One way to sign in. The base knows nobody.</summary>
public class SocialMedia : Component
{
    public SocialUser? m_user { get; private set; }

    public virtual bool isLoggedIn => false;

    /// <summary>The player has signed out and wants it to stay so, until he signs in himself.</summary>
    public virtual bool isSignedOut => false;

    public virtual void initialize()
    {
    }

    /// <summary>Answers once, with the reason when it failed. The player's picture may arrive later.</summary>
    public virtual void login(bool isDownloadProfile, Action<bool, string> callback)
    {
    }

    public virtual void logout()
    {
    }

    public virtual string getProfileUrl() => "";

    /// <summary>The code for the league service that the last sign-in gave; empty before.</summary>
    public virtual string getAuth() => "";

    public virtual void showLeaderboardUI()
    {
    }

    public virtual void showAchievementsUI()
    {
    }

    /// <summary>Progress is in per cent.</summary>
    public virtual void setAchievement(string achievementId, double progress, Action<bool> callback)
    {
    }

    public virtual void setLeaderboard(long score, string board, Action<bool> callback)
    {
    }

    public void setUser(string id, string name, Texture? texture) => m_user = new SocialUser(id, name, texture);
}
