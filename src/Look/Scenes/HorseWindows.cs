/*
 * Opens the windows about a horse on the farm stage, each with the data changed beforehand to suit
 * the case to be looked at. The scenes hand an action to FarmStage.Show, and that action edits the
 * player's own horse objects and then asks GameUIHelper for the window. The three profile windows
 * share Open, which applies the states; the others build their window data themselves. Edits have
 * to come before the opening call, so that the window is filled from the changed values.
 */
using Engine.Scenes;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Look.Scenes;

/// <summary>
/// All about one horse. States: "long" has the longest name and highest values, "worth" a horse whose price rose, "lesson" a guide, "grown" one that was the player's foal, "other" a better one beside it.
/// </summary>
public static class HorseWindows
{
    /// <summary>
    /// Asked anew at each use, so a change made through Horse or Horses[1] must land on the object
    /// the helper holds, not on a list kept here.
    /// </summary>
    private static List<LocalMyHorse> Horses => ItemHelper.instance.getMyHorseAll();

    /// <summary>
    /// The horse that the windows are about. It needs at least one horse in the player's
    /// possession; the foal and new-horse scenes also use Horses[1] and so need two.
    /// </summary>
    private static LocalMyHorse Horse => Horses[0];

    [SceneSource("window/horse")]
    [States("long", "busy", "worth")]
    public static IEnumerable<SceneObject> Profile() => FarmStage.Show(static () => Open(eResource.UIHorseProfileWindow, eProfileMode.FarmHorse, eHorseProfileTab.Info));

    [SceneSource("window/horse-talents")]
    [States("long")]
    public static IEnumerable<SceneObject> Talents() => FarmStage.Show(static () => Open(eResource.UIHorseProfileWindow, eProfileMode.FarmHorse, eHorseProfileTab.Poten));

    /// <summary>A talent that the horse has just woken.</summary>
    [SceneSource("window/talent")]
    public static IEnumerable<SceneObject> Talent() => FarmStage.Show(static () =>
    {
        (Horse.potential, Horse.potenSlot[0].buffType, Horse.potenSlot[0].stat, Horse.potenSlot[0].itemEvent) = (ePotential.First, eBuff.PotentialSpeed, 4, eItemEvent.UnLock);
        // The slot was filled and unlocked just above, because the window finds the horse by uuid
        // and gets no talent in its data.
        Open(eResource.UIHorsePotentialWindow, eProfileMode.Potential, eHorseProfileTab.Poten);
    });

    [SceneSource("window/trained")]
    [States("lesson")]
    public static IEnumerable<SceneObject> Trained() => FarmStage.Show(static () => Open(eResource.UITrainEndProfileWindow, eProfileMode.TrainDone, eHorseProfileTab.Info));

    [SceneSource("window/horse-new")]
    [States("grown", "grown,other")]
    public static IEnumerable<SceneObject> Created() => FarmStage.Show(static () =>
    {
        // Raises the saved top speed of the second horse by 60 for "other", so that it has the
        // edge in a comparison; without that state it adds 0 and changes nothing.
        Horses[1].statMaxSave.speed += Stage.Has("other") ? 60f : 0f;
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIHorseCreateWindowData
        {
            resourceId = eResource.UIHorseCreateWindow,
            horseUuid = Horse.uuid,
            isNamed = Stage.Has("grown"),
        });
    });

    [SceneSource("window/foal-new")]
    public static IEnumerable<SceneObject> FoalCreated() => FarmStage.Show(static () =>
    {
        (Horse.horseBio, Horse.parentId, Horse.fatherId) = (eHorseBio.Baby, Horses[1].uuid, Horses[1].uuid);
        // The foal names the same horse as both parents, so two horses are enough for this scene.
        // The links are set before opening, since the window data carries only the foal's uuid.
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIFoalCreateWindowData { resourceId = eResource.UIFoalCreateWindow, horseUuid = Horse.uuid });
    });

    /// <summary>As the farm tells of it when the game was ended right after the race.</summary>
    [SceneSource("window/country-won")]
    public static IEnumerable<SceneObject> CountryWon() => FarmStage.Show(static () => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UICountryWonWindowData
    {
        resourceId = eResource.UICountryWonWindow,
        tournamentId = 1,
        horseUuid = Horse.uuid,
        horseName = Horse.name,
    }));

    [SceneSource("window/horses")]
    public static IEnumerable<SceneObject> Choice() => FarmStage.Show(static () =>
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UISelectHorseWindowData { resourceId = eResource.UISelectHorseWindow }));

    private static void Open(eResource window, eProfileMode mode, eHorseProfileTab tab)
    {
        // The states are tested one by one and not as alternatives, so they can be combined:
        // "long" sets subEvent while "busy" sets horseEvent, and neither overwrites the other.
        if (Stage.Has("long"))
        {
            (Horse.name, Horse.grade, Horse.quality, Horse.totalReward) = ("Wandering Thunderstorm", eHorseGrade.SSS, eHorseQuality.S, 123456789);
            (Horse.stat, Horse.mateChance) = (new RaceHorseStat(99f, 98f, 97f, 96f, 95f, 42f, ePreferencePosition.Three), 0);
            (Horse.potential, Horse.subEvent) = (ePotential.Second, eItemEvent.ReadyPotential);
        }

        if (Stage.Has("busy"))
            Horse.horseEvent = eItemEvent.Training;
        if (Stage.Has("worth"))
            Horse.setValueUpNotice(eHorseValueUpNotice.Sell);
        // The tutorial manager has to exist before the window opens if the window is to find a
        // guide at that moment.
        if (Stage.Has("lesson"))
            UITutorialManager.create(eTutorialType.None);
        // One data type serves all three profile windows; resourceId picks which is shown. The
        // training result of two stats is passed each time, though the mode differs.
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIHorseProfileWindowData
        {
            resourceId = window,
            horse_uuid = Horse.uuid,
            profileMode = mode,
            checkMode = mode,
            eProfileTab = tab,
            localTraining = new LocalTraining([eTraining.Speed, eTraining.Balance], 3),
        });
    }
}
