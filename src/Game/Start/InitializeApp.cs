using System.Collections;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Leagues;
using Fernhoof.Online;
using Fernhoof.Scenery;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Start;

/// <summary>
/// Starts the game step by step. Each step waits for its service, and none waits for ever: without an answer the game goes
/// on offline. Only the player himself may take his time.
/// </summary>
public class InitializeApp : Component
{
    // A little longer than services take to give up by themselves.
    private const float LongestWait = Answer.TimeLimit + 2f;

    private const int Width = 1280;

    public void initialize(InitScene initScene) => StartRoutine(coInitialize(initScene));

    private IEnumerator coInitialize(InitScene initScene)
    {
        SavedFarm.protectCopies();
        DebugSettings.instance.apply();
        GameTrace.apply();
        setResolution();
        yield return coInitializeLocalePlugin(initScene);
        yield return coInitHelpers();
        yield return coInitializedCheckPermission();
        yield return coCheckAndroidVersion();
        yield return coInitializeFirebase();
        yield return coLoginGpgGameCenter();
        yield return coInitializePlayFab();
        initScene.loadNextScene();
    }

    /// <summary>The window takes the shape of the display: all of the farm fits, and nothing of the display is wasted.</summary>
    private static void setResolution() => Screen.AskFor(Width, findHeight(Screen.Display.X / Screen.Display.Y));

    private static int findHeight(float aspect) => aspect switch
    {
        <= 1.5f => 960,
        <= 1.8f => 720,
        _ => 640,
    };

    private IEnumerator coInitializeLocalePlugin(InitScene initScene) => coWait(initScene.initializeLocalePlugin, LongestWait);

    private IEnumerator coInitHelpers()
    {
        initTables();
        int failedStarts = StartWatch.begin();
        yield return coWait(done => UIFarmCopies.offer(failedStarts, done));
        yield return coWait(SavedFarm.read);
        initHelpers();
        UIScene.instance<UIInitScene>()?.showStartText();
        yield return coWait(SaveNotices.instance.tell);
    }

    private IEnumerator coInitializedCheckPermission() => coWait(done => checkPermission(done));

    /// <summary>Programs of a desktop need no permission to start.</summary>
    private static void checkPermission(Action callback) => callback();

    private IEnumerator coCheckAndroidVersion() => coWait(done => GameAndroidAppUpdateHelper.check(this, done));

    private IEnumerator coInitializeFirebase()
    {
        FirebaseAnalytics.initialize();
        return coWaitUntil(static () => FirebaseAnalytics.isInitialized, LongestWait);
    }

    private IEnumerator coLoginGpgGameCenter()
    {
        // The page to sign in may cover the game: no reason to ask afterwards whether to go on.
        UIHelper.instance.isNotShowPauseMsg = true;
        yield return coWait(login, LongestWait);
        UIHelper.instance.isNotShowPauseMsg = false;

        static void login(Action done)
        {
            var media = SocialHelper.getGoogleOrAppleMediaType();
            if (SocialHelper.instance.isLoggedIn(media) || SocialHelper.instance.getMedia(media) is { isSignedOut: true })
            {
                Logx.trace("Nobody to sign in");
                done();
                return;
            }

            SocialHelper.instance.login(media, isDownloadProfile: true, (isSuccess, error) =>
            {
                Logx.trace("Gpg login success {0}, error {1}", isSuccess, error);
                done();
            });
        }
    }

    /// <summary>Leagues are extra: the farm opens without them too.</summary>
    private IEnumerator coInitializePlayFab()
    {
        if (!GameSocialHelper.getInstance().isLoggedInGpgsGameCenter())
            yield break;

        yield return coWait(done => GameServer.getInstance().requestLeagueLogin(_ => done()), LongestWait);
    }

    private static void initTables()
    {
        GameExceptionHelper.instance.initialize(GameSettings.instance.app.helpMailAddress, Crypto.empty());
        GameTableHelper.instance.initialize(GameTables.all);
    }

    /// <summary>The order matters: each one may use those before it.</summary>
    private static void initHelpers()
    {
        InAppHelper.instance.initialize();
        OptionHelper.instance.initialize();
        SocialHelper.instance.initialize();
        HorseEventHandler.instance.initialize();
        GameCutSceneHelper.instance.initialize();
        SceneHelper.instance.initialize();
        NotificationHelper.instance.initialize();
        PlayFabHelper.Instance.initialize();
    }

    private IEnumerator coWait(Action<Action> step, float longest = float.PositiveInfinity)
    {
        bool isDone = false;
        step(() => isDone = true);
        return coWaitUntil(() => isDone, longest);
    }

    private IEnumerator coWaitUntil(Func<bool> isDone, float longest)
    {
        double end = Time.UnscaledElapsed + longest;
        yield return Wait.Until(() => isDone() || Time.UnscaledElapsed >= end);
    }
}
