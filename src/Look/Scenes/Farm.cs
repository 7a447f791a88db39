/*
 * Starts the game's own services on a fresh in-memory store and brings a new player's farm into
 * the condition that the state describes. The build method yields the services, a camera and the
 * Enter component; Enter logs in, edits the server's data word by word and then loads the farm
 * scene. The edits come before loading so that the scene is built from them. What has to happen
 * afterwards, such as cut-scenes, the close view and portraits, sits on objects kept across the
 * scene change.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using Engine.Canvas;
using Engine.Canvas.Graphics;
using Engine.Rendering;
using Engine.Scenes;
using Engine.Storage;
using Fernhoof.Base;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Rewards;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Shop;
using Fernhoof.Start;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Look.Scenes;

/// <summary>
/// The farm of a new player, alive. The state is the number of horses, a view, and what else there is: "12", "2 Farm foal".
/// "2 Farm level9" has buildings of that level, "2 Farm treat" calls a horse with one, "2 Farm ill" has a patient,
/// "2 Farm talent" a horse that has won and has a talent, "2 Farm close" stays with one horse, "2 Farm goods" has chests and
/// offers waiting, "2 Farm lesson" begins with the first lesson,
/// "4 Farm portraits" shows the horses as cards do, "2 Farm scene Cut_CreateHorse" a cut-scene.
/// </summary>
public static class Farm
{
    /// <summary>
    /// Item ids for the added horses, used in turn by index; the foal takes the fifth, 4033.
    /// </summary>
    private static readonly int[] s_kinds = [4014, 4024, 4031, 4032, 4033, 4013, 4022, 4021, 4023, 4012, 4011];

    [SceneSource("farm")]
    [States("2 Farm ill", "2 Farm goods", "2 Farm foal", "12", "2 Farm lesson",
        "4 > Photo", "4 > Photo > Bubble > View", "4 > Photo > Bubble > Shutter", "4 > Menu", "2 Farm goods > ChestShelf")]
    public static IEnumerable<SceneObject> build()
    {
        ShownTables.Read();
        // Set before the services are built, so that they start from empty preferences and leave
        // the real ones on this machine untouched.
        PreferenceStore.Current = new MemoryPreferenceStore();
        foreach (SceneObject service in GameServices.build())
            yield return service;
        yield return new SceneObject("Eye") { Components = [new Camera()] };
        yield return new SceneObject("Enter") { Components = [new Enter()] };
    }

    private sealed class Enter : Component
    {
        protected override void OnStart()
        {
            string[] words = LookOptions.Current.State.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // The first word must be a number, and a second is read as a scene name, so other
            // options come third or later: "2 Farm foal". An empty state means two horses on the
            // farm.
            int count = words.Length > 0 ? int.Parse(words[0], CultureInfo.InvariantCulture) : 2;
            eScene view = words.Length > 1 ? Enum.Parse<eScene>(words[1]) : eScene.Farm;

            GameServer server = GameServer.getInstance();
            server.initialize(Crypto.empty());
            // The first horse must exist before the login and the loop below, which copies the
            // current horse.
            server.request<S2C_FirstBorn>(new C2S_FirstBorn());
            server.request<S2C_Login>(new C2S_Login());
            var horses = server.getDB<HorseDB>(nameof(eDB.Horse));
            // Counts from the horses already there, so the number in the state is the total. With
            // one horse and "4", the loop adds three, of kinds 4024, 4031 and 4032. After eleven
            // kinds the list starts again.
            for (int i = horses.horses.count; i < count; i++)
                horses.createHorse(new LocalMyHorse(horses.getCurHorse()!) { id = s_kinds[i % s_kinds.Length] }, false);
            if (count > 3)
                server.getDB<UserDB>(nameof(eDB.User)).userLevel.level = 40;

            putGiftsAway(server);
            // The digits after "level" are the level, so "level9" sets the stable, the training
            // building and the ground to 9.
            if (Array.Find(words, static word => word.StartsWith("level", StringComparison.Ordinal)) is { } level)
            {
                foreach (eFarmHouse kind in (eFarmHouse[])[eFarmHouse.HorseHouse, eFarmHouse.Trainning, eFarmHouse.Ground])
                    server.getDB<FarmDB>(nameof(eDB.Farm)).farms.findBuildingWithType((int)kind)!.level = int.Parse(level.AsSpan(5), CultureInfo.InvariantCulture);
            }

            if (words.Contains("foal"))
            {
                LocalMyHorse mare = horses.getCurHorse()!;
                // A copy of the mare with another kind and age. The link is kept on both sides:
                // the foal names its parent, and the mare gets the foal's uuid after createHorse
                // has run.
                var foal = new LocalMyHorse(mare) { id = s_kinds[4], horseBio = eHorseBio.Baby, parentId = mare.uuid };
                horses.createHorse(foal, false);
                mare.foalId = foal.uuid;
            }

            if (words.Contains("ill"))
                horses.getCurHorse()!.itemEvent = eItemEvent.Disease;
            if (words.Contains("talent"))
            {
                // Unlocks a speed talent in the first slot, so the horse must have at least one
                // slot, and adds a gold prize and the notices for selling and mating.
                LocalMyHorse gifted = horses.getCurHorse()!;
                (gifted.potential, gifted.potenSlot[0].buffType, gifted.potenSlot[0].stat, gifted.potenSlot[0].itemEvent) = (ePotential.First, eBuff.PotentialSpeed, 4, eItemEvent.UnLock);
                gifted.setPrize(ePrize.Gold, 3);
                gifted.setValueUpNotice(eHorseValueUpNotice.Sell);
                gifted.setValueUpNotice(eHorseValueUpNotice.Mate);
            }

            if (words.Contains("goods"))
            {
                // Chests 8001 to 8003 are put on the farm by the game's own placing rules; the two
                // bundles go through a normal server request.
                for (int id = 8001; id <= 8003; id++)
                    BoxRules.place(server.getDB<FarmDB>(nameof(eDB.Farm)), server.getDB<ItemDB>(nameof(eDB.Item)), GameTableHelper.instance.getRow<ItemRow>(eTable.Item, id)!);
                foreach (int id in (int[])[60101, 60301])
                    server.request<S2C_AddBundle>(new C2S_AddBundle { bundleId = id });
            }

            if (words.Contains("lesson"))
                UITutorialManager.create(eTutorialType.None);
            if (view == eScene.Farm)
                server.requestGetPlayFarmAndLoadFarmScene();
            else
                GameSceneHelper.getInstance().loadFarmdScene(view, null, null);
            if (words.Contains("scene"))
            {
                // Loading replaces the scene, and without this the object and its pending call
                // would go with it. The two seconds give the farm time to load. The cut-scene is
                // read from the last word, so nothing may follow it.
                World.KeepOnSceneChange(Owner);
                After(2f, () => FarmHorseController.getInstance().setCutScene(findActor(server, words[^1]), Enum.Parse<eCutScene>(words[^1])));
            }

            if (words.Contains("treat"))
            {
                World.KeepOnSceneChange(Owner);
                After(2f, HorseEventHandler.instance.checkFollowEvent);
            }

            if (words.Contains("close"))
                Owner.Add(new StayClose());
            if (words.Contains("portraits"))
                Owner.Add(new ShowPortraits());
        }

        /// <summary>
        /// Chooses whom the cut-scene is about: the building for the two upgrade scenes, otherwise
        /// the current horse.
        /// </summary>
        private static string findActor(GameServer server, string scene) => scene switch
        {
            nameof(eCutScene.Cut_UpgradeBuilding) => ItemHelper.instance.findBuildingByType(eFarmHouse.HorseHouse)!.uuid,
            nameof(eCutScene.Cut_UpgradeBuildingTrain) => ItemHelper.instance.findBuildingByType(eFarmHouse.Trainning)!.uuid,
            _ => server.getDB<HorseDB>(nameof(eDB.Horse)).getCurHorse()!.uuid,
        };

        /// <summary>As if they had been taken today: else their windows lie over the farm.</summary>
        private static void putGiftsAway(GameServer server)
        {
            // Changes the objects inside the server's answers directly. The login answer must hold
            // a reward that can be taken, since the result is not checked for null.
            server.request<S2C_GetQuestStatus>(new C2S_GetQuestStatus()).dailyRewards.setNextIndex();
            server.requestGetLoginRewardStatus(static s2c => s2c.loginRewards.findRewardByStatus(eReceiveStatus.Possible)!.receiveStatus = eReceiveStatus.Complete);
        }
    }

    /// <summary>Looks at the first horse from the side, wherever it goes.</summary>
    private sealed class StayClose : Component
    {
        protected override void OnStart() => World.KeepOnSceneChange(Owner);

        protected override void OnLateUpdate()
        {
            // Until the farm has loaded there may be no helper, horse or camera, so those frames
            // are skipped.
            if (FarmEntityHelper.isNullInstance() || FarmEntityHelper.instance.horses.Count == 0 || Camera.Main is not { } eye)
                return;

            Vector3 horse = FarmEntityHelper.instance.horses[0].Transform.Position;
            // Repeated in each late update, like the camera's place, so that the interface stays
            // hidden and the view follows the horse.
            UIHelper.instance.mainCanvas!.Owner.SetActive(false);
            eye.Transform.Position = horse + new Vector3(0.5f, 1.9f, -6.5f);
            eye.Transform.LookAt(horse + new Vector3(0f, 1f, 0f));
        }
    }

    private sealed class ShowPortraits : Component
    {
        protected override void OnStart()
        {
            World.KeepOnSceneChange(Owner);
            StartRoutine(coShow());
        }

        private static IEnumerator coShow()
        {
            yield return Wait.Until(() => !FarmEntityHelper.isNullInstance() && FarmEntityHelper.instance.horses.Count > 0);
            eProfileMode[] modes = [eProfileMode.FarmHorse, eProfileMode.Shop, eProfileMode.Race];
            // Runs one step past the modes: three cards show horses 0 to 2, one mode each, so at
            // least three horses are needed, and the fourth uses the second renderer, which takes
            // no horse.
            for (int i = 0; i <= modes.Length; i++)
            {
                var picture = new RenderTexture(384, 384);
                if (i < modes.Length)
                    GameResourceHelper.getInstance().instantaeHorseTextureRenderer(picture, ItemHelper.instance.getMyHorseAll()[i].uuid, modes[i], null);
                else
                    GameResourceHelper.getInstance().instantaeHorseTextureRenderer2(picture, null);

                var image = new SceneObject("Picture", RectTransform.Fill(10f, 10f, 10f, 10f)) { Components = [new RawImage { Texture = picture }] };
                // Centres the four cards: 280 apart, they lie at x -420, -140, 140 and 420.
                Ui.card("Card", new RectTransform { SizeDelta = new(260f, 260f), AnchoredPosition = new((i - 1.5f) * 280f, 0f) }, image).Owner
                    .SetParent(UIHelper.instance.mainSafeAreaTop, keepWorld: false);
            }
        }
    }
}
