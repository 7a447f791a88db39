using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Online;

/// <summary>
/// The game's one way to its league service: who the player is, when leagues run, boards, other players' horses and
/// presents. Signing in is the first step; without it everything else answers that it failed, and the rest of the
/// game plays on.
/// </summary>
public partial class PlayFabHelper : Component, ITextKeeper
{
    private static readonly PlayFabError s_silence = new(ePlayFabError.NoAnswer, "No answer");
    private static PlayFabHelper? m_instance;

    private IPushMessages? m_push;

    /// <summary>The service behind this. Tests may put another one here before they sign in.</summary>
    public ILeagueBackend backend { get; set; } = createBackend();

    /// <summary>Brings the service, once it is needed.</summary>
    public static Func<ILeagueBackend> createBackend { get; set; } = static () => throw new InvalidOperationException("No league service was named at start.");

    /// <summary>Reads what topics want to know when the player has signed in, and then goes on.</summary>
    public static Action<PlayFabHelper, Action> signedIn { get; set; } = static (_, goOn) => goOn();

    /// <summary>The name of this game at the service.</summary>
    public string PlayFabTitleId { get; private set; } = "";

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
    public bool isPlayFab => IsLoggedOnPlayFab && SystemHelper.isInternetReachable()
        && !SocialHelper.isNullInstance() && SocialHelper.instance.isLoggedInGpgsGameCenter();

    /// <param name="push">Null where nothing can be sent to the device.</param>
    public void initialize(IPushMessages? push = null)
    {
        PlayFabTitleId = GameSettings.instance.app.leagueTitleId;
        stopListening();
        m_push = push;
        if (m_push is null)
            return;

        m_push.TokenReceived += OnTokenReceived;
        m_push.MessageReceived += OnMessageReceived;
    }

    /// <summary>What a topic keeps of the service's answers.</summary>
    public T remember<T>()
        where T : Component, new() => Owner.GetComponent<T>() ?? Owner.AddComponent<T>();

    public void PlayFabErrorCallback(PlayFabError? error) => Log.Error($"PlayFabErrorCallback => {(error ?? new(default, "")).createReport()}");

    protected override void OnUpdate() => backend.update();

    protected override void OnDestroyed() => stopListening();

    /// <summary>Asks the service. Silence becomes an error after a while, and every error is logged.</summary>
    public void call<T>(Action<Action<Reply<T>>> request, Action<T>? done, Action<PlayFabError>? failed = null)
        where T : class =>
        request(Answer.once<Reply<T>>(reply =>
        {
            if (reply is { value: { } value, error: null })
                done?.Invoke(value);
            else
                fail(reply.error, failed);
        }, silence: s_silence));

    /// <inheritdoc cref="call{T}"/>
    public void call(Action<Action<PlayFabError?>> request, Action? done = null, Action<PlayFabError>? failed = null) =>
        request(Answer.once<PlayFabError?>(error =>
        {
            if (error is null)
                done?.Invoke();
            else
                fail(error, failed);
        }, silence: s_silence));

    private void fail(PlayFabError? error, Action<PlayFabError>? failed)
    {
        error ??= new PlayFabError(ePlayFabError.Unreadable, "");
        PlayFabErrorCallback(error);
        failed?.Invoke(error);
    }

    private void stopListening()
    {
        if (m_push is null)
            return;

        m_push.TokenReceived -= OnTokenReceived;
        m_push.MessageReceived -= OnMessageReceived;
        m_push = null;
    }
}
