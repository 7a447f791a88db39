/*
 * Makes the scene objects that carry the game's services, for InitScene to put into the first
 * scene. Most services share one object; resources, pools and breaks each have their own, and so
 * does sound, with its audio sources beside it. Other code reaches them through their static
 * instances, so a service missing here is missing for the whole game.
 */
using Engine.Audio;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Home;
using Fernhoof.Online;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Services;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Start;

/// <summary>Everything that lives as long as the game. The first scene brings it; no service is ever made later.</summary>
public static class GameServices
{
    /// <summary>
    /// How many sources m_singleSfxes holds, apart from the shared one for effects.
    /// </summary>
    private const int SingleSounds = 8;

    /// <summary>
    /// An iterator: nothing is made until it is enumerated, and enumerating it twice would make two
    /// sets of services. InitScene's build spreads it once.
    /// </summary>
    public static IEnumerable<SceneObject> build()
    {
        yield return new SceneObject("Services")
        {
            Components =
            [
                new GameMsgHelper(),
                new GameUIHelper(),
                new ShopOpener(),
                new AndroidBackButton(),
                new FullScreenKey(),
                new UIGameNotificationHelper(),
                new WholeServer(),
                new SaveNotices(),
                new GamePlayerPrefsHelper(),
                new GameSceneHelper(),
                new GameCoolTimeHelper(),
                new CoroutineHelper(),
                new GameVibrationHelper(),
                new GameCutSceneHelper(),
                new HorseEventHandler(),
                new GameSocialHelper { service = new LocalGamesService() },
                new GameNotificationHelper(),
                new GameInAppHelper(),
                new FontHelper(),
                new CrossAppManager(),
            ],
        };

        // These have children of their own and clear them.
        yield return new SceneObject("Resources") { Components = [new GameResourceHelper()] };
        yield return new SceneObject("Pools") { Components = [new GamePoolHelper()] };
        yield return new SceneObject("Breaks") { Components = [new GameAdHelper()] };

        // The variable is needed because the helper's sources are added to the same object while
        // the helper itself is being filled in. The reverb zone and 3 + 8 = 11 audio sources are
        // therefore in place before the helper joins them.
        var sounds = new SceneObject("Sounds");
        sounds.Add(new GameSoundHelper
        {
            m_reverbZone = sounds.Add(new ReverbZone { Enabled = false }),
            m_bgm = sounds.Add(new AudioSource { Group = AudioGroup.Music }),
            m_voice = sounds.Add(new AudioSource { Group = AudioGroup.Speech }),
            m_shareSfx = sounds.AddComponent<AudioSource>(),
            m_singleSfxes = [.. Enumerable.Range(0, SingleSounds).Select(_ => sounds.AddComponent<AudioSource>())],
        });
        // Handed out last, when the helper has all its sources.
        yield return sounds;
    }
}
