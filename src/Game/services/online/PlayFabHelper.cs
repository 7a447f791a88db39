namespace Fernhoof;

/// <summary>
/// The game's one way to its league service: who the player is, when leagues run, boards, other players' horses and
/// presents. Signing in is the first step; without it everything else answers that it failed, and the rest of the
/// game plays on.
/// </summary>
public partial class PlayFabHelper : Component
{
    private static PlayFabHelper? m_instance;

    private ILeagueBackend m_backend;
    private LeagueBackendLimit service;

    public PlayFabHelper()
    {
        m_backend = new LocalLeagueBackend();
        service = new LeagueBackendLimit(m_backend);
    }

    /// <summary>The service behind this. Tests may put another one here before they sign in.</summary>
    public ILeagueBackend backend
    {
        get => m_backend;
        set
        {
            m_backend = value;
            service = new LeagueBackendLimit(value);
        }
    }

    public bool IsLoggedOnPlayFab { get; private set; }
    public string PlayFabUserId { get; private set; } = "";

    /// <summary>The player's display name.</summary>
    public string FacebookUserName { get; private set; } = "";

    public string myAvatarUrl { get; private set; } = "";
    public string myLocation { get; private set; } = "";
    public List<string> myLocations { get; private set; } = [];

    /// <summary>Whole hours from the service's clock to the player's.</summary>
    public int myLocationAddTime { get; private set; }

    /// <summary>Created on first use; it stays through all scene changes.</summary>
    public static PlayFabHelper Instance
    {
        get
        {
            if (m_instance.IsAlive())
                return m_instance;

            var owner = new SceneObject("PlayFabHelper");
            m_instance = owner.AddComponent<PlayFabHelper>();
            Engine.Objects.World.Current.Add(owner);
            Engine.Objects.World.KeepOnSceneChange(owner);
            return m_instance;
        }
    }

    /// <summary>Whether online features can be offered now.</summary>
    public bool isPlayFab => IsLoggedOnPlayFab && SystemHelper.isInternetReachable();

    protected override void OnUpdate() => service.update();

    /// <summary>Signs in, and reads what the leagues need. Answers once.</summary>
    public void LoginWithGoogle(string AuthCode, Action<bool> cb) => service.login(AuthCode, account =>
    {
        if (account is null)
        {
            Logx.warn("The league service did not accept the sign-in.");
            cb(false);
            return;
        }

        IsLoggedOnPlayFab = true;
        PlayFabUserId = account.PlayerId;
        FacebookUserName = findSignedInName() ?? account.DisplayName;
        myAvatarUrl = account.AvatarUrl;
        myLocation = account.Country;
        myLocations = [account.Country];
        myLocationAddTime = (int)TimeZoneInfo.Local.GetUtcOffset(Clock.Current.Now).TotalHours;
        getWorldRankList();

        // Without a schedule there are no leagues, but the player is signed in all the same.
        GetGameTitleDataFirst(() => GetRewardItem(cb));
    });

    private static string? findSignedInName() =>
        SocialHelper.isNullInstance() ? null : SocialHelper.instance.getUser(SocialHelper.getGoogleOrAppleMediaType())?.name;
}
