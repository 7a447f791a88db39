/*
 * Runs the start sequence as one coroutine, begun by initialize and ending with the scene's
 * loadNextScene. coWait turns each callback-style step into something the coroutine can wait for,
 * so the steps run strictly one after another. The helpers are set up in the middle, because the
 * later logins need SocialHelper and LocalServer.
 */
using System.Collections;

namespace Fernhoof;

/// <summary>
/// Starts the game step by step. Each step waits for its service, and none waits for ever: without an answer the game goes
/// on offline.
/// </summary>
public class InitializeApp : Component
{
    public void initialize(InitScene initScene) => StartRoutine(coInitialize(initScene));

    private static IEnumerator coInitialize(InitScene initScene)
    {
        // The locale step that follows reads its language from these settings.
        DebugSettings.instance.apply();
        yield return coWait(initScene.initializeLocalePlugin);
        initHelpers();
        yield return coWait(SaveNotices.tell);
        yield return coWait(done => GameAndroidAppUpdateHelper.check(initScene, done));
        FirebaseAnalytics.initialize();
        yield return Wait.Until(static () => FirebaseAnalytics.isInitialized);
        // The league login comes second because it depends on the outcome of this one.
        yield return coWait(loginGames);
        yield return coWait(loginLeague);
        initScene.loadNextScene();
    }

    /// <summary>The order matters: each one may use those before it.</summary>
    private static void initHelpers()
    {
        GameExceptionHelper.instance.initialize(GameSettings.instance.app.helpMailAddress, Crypto.empty());
        GameTableHelper.instance.initialize();
        LocalServer.instance.initialize(AESSettings.instance.db);
        InAppHelper.instance.initialize();
        OptionHelper.instance.initialize();
        SocialHelper.instance.initialize();
        GameCutSceneHelper.instance.initialize();
        SceneHelper.instance.initialize();
        NotificationHelper.instance.initialize();
        PlayFabHelper.Instance.initialize();
    }

    /// <summary>
    /// Failure also calls done: the login result is ignored, so a declined login does not stop the
    /// start.
    /// </summary>
    private static void loginGames(Action done)
    {
        var media = SocialHelper.getGoogleOrAppleMediaType();
        if (SocialHelper.instance.isLoggedIn(media))
            done();
        else
            SocialHelper.instance.login(media, isDownloadProfile: true, (_, _) => done());
    }

    /// <summary>Leagues are extra: the farm opens without them too.</summary>
    private static void loginLeague(Action done)
    {
        if (!SocialHelper.instance.isLoggedInGpgsGameCenter())
        {
            done();
            return;
        }

        var media = SocialHelper.getGoogleOrAppleMediaType();
        // The answer is ignored, even a null one; its arrival alone moves the start on.
        var answer = Answer.once<S2C_LeagueLogin?>(_ => done(), silence: null);
        LocalServer.instance.requestCallback<S2C_LeagueLogin>(
            new C2S_LeagueLogin { mediaType = media, auth = SocialHelper.instance.getAuth(media) ?? "" }, answer);
    }

    /// <summary>
    /// A step must call done on every path, or the coroutine stays here. Calling it at once is
    /// fine, since the flag is read afterwards.
    /// </summary>
    private static IEnumerator coWait(Action<Action> step)
    {
        bool isDone = false;
        step(() => isDone = true);
        yield return Wait.Until(() => isDone);
    }
}
