/*
 * Builds the scenes for the windows of saved copies, the games service and the other edition, each
 * laid over the farm. Copies and Service go through Show, which adds a SocialHelper with a local
 * service ahead of the farm, and through SignIn, which runs their action once the sign-in has been
 * dealt with. Edition needs no sign-in and goes straight to FarmStage.
 */
using Engine.Scenes;
using Fernhoof.Base;
using Fernhoof.Home;
using Fernhoof.Online;
using Fernhoof.Widgets;

namespace Fernhoof.Look.Scenes;

/// <summary>Copies of the game, the games service and the game's other edition.</summary>
public static class ServiceWindows
{
    private static GameUIHelper Windows => GameUIHelper.getInstance();

    /// <summary>State "copy" has one that can be loaded, "out" nobody signed in.</summary>
    [SceneSource("window/copies")]
    [States("copy")]
    public static IEnumerable<SceneObject> Copies() => Show(static () => SignIn(static () =>
    {
        if (!Stage.Has("copy"))
        {
            Open(eResource.UICloudWindow);
            return;
        }

        // The window is opened from the callback of save, so it waits until the copy has been
        // dealt with. The result of saving is not looked at.
        var copies = SocialCloud.create();
        copies.initialize(GameSettings.instance.app.cloudFileName);
        copies.save(static _ => Open(eResource.UICloudWindow));
    }));

    /// <summary>State "out": nobody is signed in.</summary>
    [SceneSource("window/service")]
    [States("out")]
    public static IEnumerable<SceneObject> Service() => Show(static () => SignIn(static () => Open(eResource.UIPlatformWindow)));

    [SceneSource("window/edition")]
    public static IEnumerable<SceneObject> Edition() => FarmStage.Show(static () => Open(eResource.UICorvantaSteamWindow));

    private static IEnumerable<SceneObject> Show(Action open)
    {
        // Goes ahead of the farm because SignIn reads SocialHelper.instance when the farm runs the
        // action.
        yield return new SceneObject("Social") { Components = [new SocialHelper { service = new LocalGamesService() }] };
        foreach (SceneObject part in FarmStage.Show(open))
            yield return part;
    }

    /// <summary>
    /// With "out" the action runs at once and login is never asked. Otherwise it runs when login
    /// answers, whatever the answer is.
    /// </summary>
    private static void SignIn(Action done)
    {
        SocialHelper.instance.initialize();
        if (Stage.Has("out"))
            done();
        else
            SocialHelper.instance.login(eSocialMedia.Google, false, (_, _) => done());
    }

    private static void Open(eResource window) => Windows.openGameWindow<UIWindow>(new UIGameWindowData { resourceId = window, posLayer = eUIPos.Top });
}
