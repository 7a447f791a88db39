/*
 * Maps model names to the building methods that shape them, and turns each entry into a function
 * that makes a ModelFile. Four tables hold the models without bones; the table decides how many
 * meshes a model gets, whether it is shaded as standing on the ground, and whether Names lists it.
 * All wraps the table entries through Still and adds four models with bones and clips, which have
 * methods of their own. Reading All only makes the functions: no mesh is built until one of them
 * is called. Still and the four methods share Part, which runs a building method once for each
 * level of detail.
 */
using System.Numerics;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>Names of all things that are built here. Each becomes a model file of that name.</summary>
public static class SceneryCatalogue
{
    /// <summary>
    /// Things shaded as standing on the ground, with two meshes each. The key is used unchanged as
    /// the model's name, so renaming one changes what Names offers. A key written twice in a table
    /// does not fail: the later line silently replaces the earlier one. A key that stands in two
    /// tables yields two models of the same name. Lambdas are there to pass further arguments, such
    /// as the stage of a growing house: "stable" is stage 1 and "stable-4" is stage 4.
    /// </summary>
    private static readonly Dictionary<string, Action<Sculptor>> s_standing = new()
    {
        ["grass"] = Nature.Grass,
        ["flowers-white"] = s => Nature.Flowers(s, Paints.White),
        ["flowers-pink"] = s => Nature.Flowers(s, Paints.Pink),
        ["meadow"] = Nature.Meadow,
        ["hills"] = Nature.Hills,
        ["pond"] = Nature.Pond,
        ["knoll"] = Nature.Knoll,
        ["path"] = Nature.Path,

        ["stable"] = s => GrowingHouses.Stable(s, 1),
        ["stable-2"] = s => GrowingHouses.Stable(s, 2),
        ["stable-3"] = s => GrowingHouses.Stable(s, 3),
        ["stable-4"] = s => GrowingHouses.Stable(s, 4),
        ["foal-house"] = FarmBuildings.FoalHouse,
        ["mate-house"] = FarmBuildings.MateHouse,
        ["training-house"] = s => GrowingHouses.TrainingHouse(s, 1),
        ["training-house-2"] = s => GrowingHouses.TrainingHouse(s, 2),
        ["training-house-3"] = s => GrowingHouses.TrainingHouse(s, 3),
        ["training-house-4"] = s => GrowingHouses.TrainingHouse(s, 4),
        ["smithy"] = FarmBuildings.Smithy,
        ["barn"] = FarmBuildings.Barn,
        ["chest-house"] = FarmBuildings.ChestHouse,
        ["stall"] = s => FarmBuildings.Stall(s, isLittered: true),
        ["stall-swept"] = s => FarmBuildings.Stall(s, isLittered: false),
        ["smithy-room"] = WorkRooms.Smithy,
        ["wash-room"] = WorkRooms.WashRoom,

        ["fence"] = FarmThings.Fence,
        ["fence-gate"] = FarmThings.FenceGate,
        ["hay-bale"] = FarmThings.HayBale,
        ["hay-roll"] = FarmThings.HayRoll,
        ["trough"] = FarmThings.Trough,
        ["jump"] = FarmThings.Jump,
        ["signpost"] = FarmThings.Signpost,
        ["lamp"] = FarmThings.Lamp,
        ["windmill"] = FarmThings.Windmill,
        ["gate-arch"] = FarmThings.GateArch,
        ["flower-bed"] = FarmThings.FlowerBed,
        ["fountain"] = FarmThings.Fountain,

        ["rail"] = RaceCourse.Rail,
        ["grandstand"] = s => Grandstands.Build(s, Grandstands.SlopedRoof),
        ["grandstand-gables"] = s => Grandstands.Build(s, Grandstands.Gables),
        ["grandstand-sails"] = s => Grandstands.Build(s, Grandstands.Sails),
        ["grandstand-tiles"] = s => Grandstands.Build(s, Grandstands.TiledRoof),
        ["grandstand-straw"] = s => Grandstands.Build(s, Grandstands.StrawRoof),
        ["goal"] = RaceCourse.Goal,
        ["finish-line"] = RaceCourse.FinishLine,
        ["finish-lamp"] = RaceCourse.FinishLamp,
        ["furlong-post"] = RaceCourse.FurlongPost,
        ["flag-red"] = RaceCourse.RedFlag,
        ["flag-yellow"] = RaceCourse.YellowFlag,
        ["flag-blue"] = RaceCourse.BlueFlag,
        ["board"] = RaceCourse.Board,
        ["course-ground"] = Oval.Ground,
    };

    /// <summary>Seen again and again along a race course, most of it far away: these have a third, simplest mesh.</summary>
    private static readonly Dictionary<string, Action<Sculptor>> s_alongTrack = new()
    {
        ["tree-oak"] = Nature.Oak,
        ["tree-poplar"] = Nature.Poplar,
        ["tree-pine"] = Nature.Pine,
        ["tree-blossom"] = Nature.Blossom,
        ["bush"] = Nature.Bush,
        ["rock"] = Nature.Rock,
        ["grove"] = Nature.Grove,
        ["tree-maple"] = s => TreesOfTheWorld.Coloured(s, "#c23a2c", "#f29a48"),
        ["tree-gold"] = s => TreesOfTheWorld.Coloured(s, "#d69a2c", "#ffdc62"),
        ["tree-jacaranda"] = s => TreesOfTheWorld.Coloured(s, "#8a68c4", "#c9b0ee"),
        ["tree-cactus"] = TreesOfTheWorld.Cactus,
        ["tree-palm"] = TreesOfTheWorld.Palm,
        ["tree-fern"] = TreesOfTheWorld.TreeFern,
        ["tree-araucaria"] = TreesOfTheWorld.Araucaria,
        ["tree-gum"] = TreesOfTheWorld.Gum,
        ["tree-acacia"] = TreesOfTheWorld.Acacia,
        ["tree-cone"] = TreesOfTheWorld.Topiary,
        ["agave"] = TreesOfTheWorld.Agave,
        ["lavender"] = s => TreesOfTheWorld.Rows(s, "#7d64b4", "#b79be0"),
        ["vines"] = s => TreesOfTheWorld.Rows(s, "#5a8c46", "#a3c860"),
        ["blue-agaves"] = s => TreesOfTheWorld.Rows(s, "#5f8f86", "#a5cbbb"),
        ["long-hedge"] = Wayside.LongHedge,

        ["house-logs"] = Wayside.LogCabin,
        ["house-planks"] = s => Wayside.Cottage(s, Paints.White, "#5f7f96"),
        ["house-red"] = s => Wayside.Cottage(s, "#b8493a", Paints.Slate, 2.8f),
        ["house-timbered"] = s => Wayside.Cottage(s, Paints.White, "#b5533c", 3.6f, isTimbered: true),
        ["house-stone"] = s => Wayside.Cottage(s, "#d8c9a8", Paints.Slate, 2.6f),
        ["house-clay"] = s => Wayside.Cottage(s, "#e2a56c", "#c4633f", 1.1f),
        ["house-tin"] = s => Wayside.Cottage(s, "#f0e3c4", "#b9c4c6", 1.5f),
        ["houses-bright"] = Wayside.BrightHouses,
        ["house-tiles"] = Wayside.TiledHouse,
        ["huts"] = Wayside.Hut,
        ["course-straight"] = Oval.StraightRails,
        ["course-turn"] = Oval.TurnRails,
        ["course-turn-open"] = Oval.InnerTurnRail,
        ["course-rail"] = Oval.ChuteRail,

        ["border-flowers"] = Borders.Flowers,
        ["border-hedge"] = Borders.Hedge,
        ["border-bushes"] = Borders.RoundBushes,
        ["border-lavender"] = Borders.Lavender,
        ["border-pampas"] = s => Borders.Grass(s, "#7f9a4e", "#b9c873", Paints.Cream),
        ["border-savanna"] = s => Borders.Grass(s, "#b98f3c", "#ecc964"),
        ["border-flax"] = s => Borders.Grass(s, "#3f7a52", "#8fbf62", "#b5452f"),
        ["border-ginger"] = s => Borders.Grass(s, "#2f8a45", "#8fdc5a", "#ff5f3a"),
        ["border-pots"] = Borders.Pots,
        ["border-stones"] = Borders.Stones,

        ["horse-boxes"] = Infield.HorseBoxes,
        ["tractor"] = Infield.Tractor,
        ["onlookers"] = Infield.Onlookers,
        ["paddock"] = Infield.Paddock,
        ["cafe"] = Infield.Cafe,
        ["long-tables"] = Infield.LongTables,
        ["market"] = Infield.Market,
        ["tea-party"] = Infield.TeaParty,
        ["stone-lanterns"] = Infield.StoneLanterns,
        ["stone-pagodas"] = Infield.StonePagodas,
        ["carp-streamers"] = Infield.CarpStreamers,
        ["kites"] = Infield.Kites,
        ["lion-dance"] = Infield.LionDance,
        ["lanterns"] = Infield.Lanterns,
        ["football"] = Infield.Football,
        ["band"] = Infield.Band,
        ["canoes"] = Infield.Canoes,
        ["barrels"] = Infield.Barrels,
        ["riders"] = Infield.Riders,
        ["old-cars"] = Infield.OldCars,
        ["hay-pickup"] = Infield.HayPickup,
        ["shepherd"] = Infield.Shepherd,
        ["camper"] = Infield.Camper,
        ["safari"] = Infield.Safari,

        ["sheep"] = Herds.Sheep,
        ["giraffes"] = Herds.Giraffes,
        ["elephants"] = Herds.Elephants,
        ["kangaroos"] = Herds.Kangaroos,
        ["cattle"] = Herds.Cattle,
        ["zebras"] = Herds.Zebras,
        ["donkeys"] = Herds.Donkeys,
        ["moose"] = Herds.Moose,
        ["alpacas"] = Herds.Alpacas,
        ["emus"] = Herds.Emus,
    };

    /// <summary>
    /// Built just like s_standing, on the ground and with two meshes, and also listed in Names. An
    /// entry moved from here to s_alongTrack would gain a third mesh, and one moved to s_held would
    /// lose its ground shade and vanish from Names.
    /// </summary>
    private static readonly Dictionary<string, Action<Sculptor>> s_countries = new()
    {
        ["range-hills"] = Ranges.Hills,
        ["range-fields"] = Ranges.Fields,
        ["range-firs"] = Ranges.Firs,
        ["range-plain"] = Ranges.Plain,
        ["range-alps"] = Ranges.Alps,
        ["range-andes"] = Ranges.Andes,
        ["range-mesas"] = Ranges.Mesas,
        ["range-domes"] = Ranges.Domes,
        ["range-ridges"] = Ranges.Ridges,
        ["range-escarpment"] = Ranges.Escarpment,

        ["far-pyramid"] = Landmarks.StepPyramid,
        ["far-skyline"] = Landmarks.Skyline,
        ["far-harbour"] = Landmarks.HarbourTowers,
        ["far-iron-tower"] = Landmarks.IronTower,
        ["far-chateau"] = Landmarks.Chateau,
        ["far-castle"] = Landmarks.HillCastle,
        ["far-clock-tower"] = Landmarks.ClockTower,
        ["far-hill-tower"] = Landmarks.HillTower,
        ["far-palace-gate"] = Landmarks.PalaceGate,
        ["far-pagoda"] = Landmarks.Pagoda,
        ["far-needle-tower"] = Landmarks.NeedleTower,
        ["peak-fiord"] = WildLandmarks.FiordPeak,
        ["peak-needles"] = WildLandmarks.GraniteNeedles,
        ["peak-stones"] = WildLandmarks.StoneRing,
        ["peak-snow"] = Landmarks.SnowCone,
        ["peak-volcano"] = Landmarks.Volcano,
        ["peak-red"] = Landmarks.RedRock,
        ["far-obelisk"] = Landmarks.Obelisk,
        ["peak-dome"] = Landmarks.SugarDome,
        ["far-shells"] = Landmarks.Shells,

        ["bunting"] = Wayside.Bunting,
        ["red-gate"] = Wayside.RedGate,
        ["tent"] = Wayside.Tent,
        ["wind-pump"] = Wayside.WindPump,
        ["lake"] = Wayside.Lake,
        ["boats"] = Wayside.Boats,
        ["camera-car"] = Wayside.CameraCar,
    };

    /// <summary>
    /// Built with onGround false, so no ground darkens them from below when their shade is baked.
    /// Names leaves this table out, as it does the four models with bones, so an entry here is
    /// built through All but not offered to a race course.
    /// </summary>
    private static readonly Dictionary<string, Action<Sculptor>> s_held = new()
    {
        ["windmill-sails"] = FarmThings.WindmillSails,
        ["bucket"] = Tools.Bucket,
        ["feeding-bottle"] = Tools.FeedingBottle,
        ["rake"] = Tools.Rake,
        ["sponge"] = Tools.Sponge,
        ["water-spray"] = Tools.WaterSpray,
        ["brush"] = Tools.Brush,
        ["hammer"] = Tools.Hammer,
        ["hoof-picker"] = Tools.HoofPicker,
        ["trim-tool"] = Tools.TrimTool,
        ["smith-hoof"] = HoofCare.Hoof,
        ["smith-leg"] = HoofCare.Leg,
        ["smith-horn"] = HoofCare.RoughHorn,
        ["smith-soil"] = HoofCare.Soil,
        ["smith-shoe"] = HoofCare.NewShoe,
        ["smith-shoe-old"] = HoofCare.WornShoe,
        ["smith-nail"] = HoofCare.NewNail,
        ["smith-nail-old"] = HoofCare.WornNail,
        ["foam"] = WorkRooms.Foam,
        ["mud"] = WorkRooms.Mud,
        ["straw-clean"] = WorkRooms.CleanStraw,
        ["straw-dirty"] = WorkRooms.DirtyStraw,
        ["straw-bed"] = WorkRooms.StrawBed,
        ["carrot"] = Tools.Carrot,
        ["apple"] = Tools.Apple,
    };

    /// <summary>Names that a race course may ask for.</summary>
    public static IEnumerable<string> Names => s_standing.Keys.Concat(s_alongTrack.Keys).Concat(s_countries.Keys);

    /// <summary>Builds each model.</summary>
    public static IEnumerable<Func<ModelFile>> All =>
    [
        .. s_standing.Concat(s_countries).Select<KeyValuePair<string, Action<Sculptor>>, Func<ModelFile>>(item => () => Still(item.Key, item.Value, onGround: true)),
        .. s_alongTrack.Select<KeyValuePair<string, Action<Sculptor>>, Func<ModelFile>>(item => () => Still(item.Key, item.Value, onGround: true, levels: 3)),
        .. s_held.Select<KeyValuePair<string, Action<Sculptor>>, Func<ModelFile>>(item => () => Still(item.Key, item.Value, onGround: false)),
        StartGate,
        Fans,
        Pliers,
        PrizeChest,
    ];

    /// <summary>
    /// Wraps one building method as a model with a single part and no bones or clips. The default
    /// of two levels serves every table but s_alongTrack, for which All passes 3.
    /// </summary>
    private static ModelFile Still(string name, Action<Sculptor> build, bool onGround, int levels = 2) => new() { Name = name, Parts = [Part(build, onGround, levels: levels)] };

    /// <summary>
    /// Makes one mesh for each level, from 0, the finest, upwards: levels 3 gives 0, 1 and 2. The
    /// building method therefore runs several times and must give the same thing each time but for
    /// what it leaves out by Level. A Ball of detail 2 gets detail 2, 1 and 0, while Block and Rod
    /// become no simpler after level 1. The part is called "all" unless the caller renames it. With
    /// slots, colours must be slot names, and an unknown one throws an ArgumentException.
    /// </summary>
    private static ModelPart Part(Action<Sculptor> build, bool onGround, string[]? slots = null, int levels = 2) => new("all",
    [
        .. Enumerable.Range(0, levels).Select(level =>
        {
            // A new sculptor for each level, because it gathers the mesh and also holds the place,
            // bone and wind; sharing one would pile the levels into one mesh.
            var sculptor = new Sculptor(level, slots);
            build(sculptor);
            return sculptor.Finish(onGround);
        }),
    ]);

    /// <summary>
    /// One part for the frame with its doors, and twelve more for the stall numbers, "number-1" to
    /// "number-12". Those are renamed because Part calls each of them "all". Clips address bones by
    /// their place in the Bones list: 1 is door_L, 2 is door_R, and the 3 in each clip matches the
    /// three bones, so adding or reordering bones means changing the clips too. The doors turn in
    /// opposite directions. Open swings past its end, to 108, and settles at 100, which is where
    /// Close begins; change both together.
    /// </summary>
    private static ModelFile StartGate() => new()
    {
        Name = "start-gate",
        Parts =
        [
            Part(RaceCourse.GateStall, onGround: true),
            .. Enumerable.Range(1, 12).Select(number => Part(s => RaceCourse.StallNumber(s, number), onGround: false) with { Name = $"number-{number}" }),
        ],
        Skeleton = Bones(("frame", Vector3.Zero), ("door_L", new(1.55f, 1.35f, -0.42f)), ("door_R", new(1.55f, 1.35f, 0.42f))),
        Clips =
        [
            PropClips.Clip("Closed", 1, true, 3),
            PropClips.Clip("Open", 0.3f, false, 3, (1, "y", [0, 60, 108, 100]), (2, "y", [0, -60, -108, -100])),
            PropClips.Clip("Close", 0.8f, false, 3, (1, "y", [100, 40, 0]), (2, "y", [-100, -40, 0])),
        ],
    };

    /// <summary>
    /// The bones come from People.Joints, and the building method marks its vertices with bone
    /// numbers, so the order of the joints, the mesh and the Cheer clip have to agree. The first
    /// joint becomes the root of all others. Three levels are asked for here, as for the things
    /// along a track.
    /// </summary>
    private static ModelFile Fans() => new()
    {
        Name = "fans",
        Parts = [Part(People.AtTheRail, onGround: true, levels: 3)],
        Skeleton = Bones(People.Joints()),
        Clips = [People.Cheer()],
    };

    /// <summary>
    /// Both halves turn about the same point, as all three joints lie at zero. Idle has two equal
    /// keys for each half and so holds them still at -9 and 9. Grip starts from those angles and
    /// brings both to 0; a new opening angle has to be entered in both clips.
    /// </summary>
    private static ModelFile Pliers() => new()
    {
        Name = "pliers",
        Parts = [Part(Tools.Pliers, onGround: false)],
        Skeleton = Bones(("joint", Vector3.Zero), ("half_L", Vector3.Zero), ("half_R", Vector3.Zero)),
        Clips =
        [
            PropClips.Clip("Idle", 1, true, 3, (1, "y", [-9, -9]), (2, "y", [9, 9])),
            PropClips.Clip("Grip", 0.25f, false, 3, (1, "y", [-9, 0]), (2, "y", [9, 0])),
        ],
    };

    /// <summary>
    /// Painted by slot instead of by fixed colour. Passing Chest.Slots to Part makes the sculptor
    /// store a slot's index in the red byte, and the surface code turns it back: index 3 arrives as
    /// 3/255, becomes 3.5 and is cut to 3. PaintNames, DefaultPaint and each look must therefore
    /// keep the order of Chest.Slots, and a look called "straw" must exist, or the lookup throws.
    /// The clips join at the lid's angle: Appear ends and Idle starts at 0, while Open ends at 110,
    /// where OpenIdle and ReOpen both start and end.
    /// </summary>
    private static ModelFile PrizeChest() => new()
    {
        Name = "chest",
        Parts = [Part(Chest.Build, onGround: true, Chest.Slots)],
        Skeleton = Bones(("body", Vector3.Zero), ("lid", new(-0.3f, 0.48f, 0))),
        Surface = "vec3 surface(vec3 rest, vec2 uv, vec4 colour, out vec2 finish) { finish = vec2(0.25, 0.0); return paint[int(colour.r * 255.0 + 0.5)].rgb; }\n",
        PaintNames = Chest.Slots,
        DefaultPaint = [.. Chest.Looks["straw"].Select(colour => new Vector4(Hex.Colour(colour), 0))],
        Looks = [.. Chest.Looks.Select(look => new ModelLook(look.Key, [.. look.Value.Select((colour, slot) => (slot, new Vector4(Hex.Colour(colour), 0)))]))],
        Clips =
        [
            PropClips.Clip("Appear", 0.7f, false, 2, (0, "py", [2.4f, 1.2f, 0, 0.22f, 0, 0.05f, 0]), (0, "z", [0, 0, 0, 5, 0, -2, 0]), (1, "z", [0, 0, 0, 12, 0, 5, 0])),
            PropClips.Clip("Idle", 1.6f, true, 2, (0, "x", [0, 0, 4, -4, 3, -2, 0, 0, 0]), (1, "z", [0, 0, 5, 0, 4, 0, 0, 0, 0])),
            PropClips.Clip("Open", 0.8f, false, 2, (0, "py", [0, -0.02f, 0.12f, 0, 0]), (1, "z", [0, -4, 70, 122, 110])),
            PropClips.Clip("OpenIdle", 2, true, 2, (1, "z", [110, 112, 110])),
            PropClips.Clip("ReOpen", 0.9f, false, 2, (0, "py", [0, 0, 0.1f, 0, 0]), (1, "z", [110, 0, 0, 118, 110])),
        ],
    };

    /// <summary>
    /// Builds a skeleton of two levels at most: the first bone gets parent -1 and is the root, and
    /// every later one hangs on bone 0. For the chest, body and lid get the parents -1 and 0. A
    /// chain such as arm and hand cannot be expressed here. The order of the arguments gives the
    /// bone numbers that meshes and clips use. Joints are written in the same axes as the building
    /// methods use and pass through ModelAxes.ToGame on their way.
    /// </summary>
    private static Skeleton Bones(params (string Name, Vector3 Joint)[] bones) => new(
        [.. bones.Select(bone => bone.Name)],
        [.. bones.Select((_, i) => i == 0 ? -1 : 0)],
        [.. bones.Select(bone => ModelAxes.ToGame(bone.Joint))]);
}
