/*
 * Offers scenes that each open one window for horse care, work or races on the farm stage. Each
 * method carries its scene name in SceneSource and hands FarmStage.Show a callback, which opens
 * the window through GameUIHelper. Where a window needs more than its resource id, the callback
 * supplies sample values.
 */
using Engine.Scenes;
using Fernhoof.Base;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Jobs;
using Fernhoof.Player;
using Fernhoof.Widgets;

namespace Fernhoof.Look.Scenes;

/// <summary>What a player does with a horse in between: call it, play with it, name it; and what work and races bring beside the prize.</summary>
public static class CareWindows
{
    /// <summary>
    /// Asked for at each use, so the helper is fetched when a callback runs and not when this class
    /// is loaded.
    /// </summary>
    private static GameUIHelper Windows => GameUIHelper.getInstance();

    [SceneSource("window/call")]
    public static IEnumerable<SceneObject> Call() => FarmStage.Show(static () => Windows.openGameWindow<UIWindow>(eResource.UICallWindow));

    [SceneSource("window/play")]
    public static IEnumerable<SceneObject> Play() => FarmStage.Show(static () => Windows.openGameWindow<UIWindow>(eResource.UIPlayWithWindow));

    /// <summary>The horse has played: what playing again at once takes.</summary>
    [SceneSource("window/play-again")]
    public static IEnumerable<SceneObject> PlayAgain() => FarmStage.Show(static () => Windows.openGameWindow<UIWindow>(new UIPlayWithResetCoolTimeWindowData
    {
        resourceId = eResource.UIPlayWithResetCoolTimeWindow,
        playWithId = (ePlayWithId)1,
        showAdCount = 1,
    }));

    [SceneSource("window/horse-name")]
    public static IEnumerable<SceneObject> HorseName() => FarmStage.Show(static () =>
    {
        // Takes the first horse, so the stage has to own at least one by the time this runs.
        LocalMyHorse horse = ItemHelper.instance.getMyHorseAll()[0];
        Windows.openHorseNamingWindow(horse.uuid, "Clover", null);
    });

    [SceneSource("window/job-done")]
    public static IEnumerable<SceneObject> JobDone() => FarmStage.Show(static () =>
        Windows.openPartTimeJobRewardWindow(new UIHorseLevelExp(), ePartTimeJobId.HorseHoofChange));

    [SceneSource("window/sponsor")]
    public static IEnumerable<SceneObject> Sponsor() => FarmStage.Show(static () => Windows.openGameWindow<UIWindow>(eResource.UIRaceSponsorWindow));

    /// <summary>
    /// CreateDirectory returns the folder whether it is new or already there, so the scene can be
    /// opened repeatedly. Program has pointed DataFolder at a temporary directory, which keeps
    /// "copies" away from the player's files.
    /// </summary>
    [SceneSource("window/folder")]
    public static IEnumerable<SceneObject> Folder() => FarmStage.Show(static () => Windows.openGameWindow<UIWindow>(new UIFolderWindowData
    {
        resourceId = eResource.UIFolderWindow,
        folder = Directory.CreateDirectory(Path.Combine(Engine.Hosting.AppInfo.DataFolder, "copies")).FullName,
    }));
}
