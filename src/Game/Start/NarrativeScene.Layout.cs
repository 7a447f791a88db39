/*
 * Builds the opening story as a sunset landscape with a road, a farm and two horses, filmed by one
 * camera. The build method yields the world first, then the scene object with its timeline, and
 * last the screen. The timeline made by tell drives everything that changes: it moves the camera
 * through three pictures, darkens the curtain around each cut, and sets off captions and horse
 * animations. The interface root and the curtain are created before tell, because its clips
 * capture them, and buildScreen then puts both on the screen.
 */
using System.Numerics;
using Engine.Rendering;
using Engine.Scenes;
using Engine.Timeline;
using Fernhoof.Races;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Start;

public partial class NarrativeScene
{
    // Seconds at which the three pictures begin and end.
    private const float Farm = 11f;
    /// <summary>
    /// Must stay more than 5 s after Farm: the arrival has a key at 5 s and its last one at Fence -
    /// Farm = 9.5 s.
    /// </summary>
    private const float Fence = 20.5f;
    /// <summary>
    /// The last caption comes at Fence + 5.5 = 26 s, and the curtain closes from 29.8 s to here.
    /// </summary>
    private const float End = 31f;

    /// <summary>
    /// Length of a fade unless another is given. A cut takes two: for Farm the curtain closes from
    /// 10.2 to 11 s and opens again until 11.8 s.
    /// </summary>
    private const float Blink = 0.8f;

    // Around each lit window, as long as it is there.
    private static readonly ParticleEffect s_shine = new()
    {
        Picture = ParticlePicture.Dot,
        Burst = 1,
        Life = new Vector2(60f, 60f),
        Speed = Vector2.Zero,
        Size = new Vector2(3.2f, 3.2f),
        Colors = [Color.Hex(0x7A4E1C)],
        FadeIn = 0f,
        FadeOut = 0f,
        Glows = true,
    };

    private static readonly BoxStyle s_black = Theme.Plain with { Radius = 0f, Top = Color.Black, Bottom = Color.Black };

    /// <summary>
    /// Both scene names get their objects from this one method, so a change shows in both.
    /// </summary>
    [SceneSource(nameof(eScene.Narrative))]
    [SceneSource(GameSceneHelper.Movie)]
    private static IEnumerable<SceneObject> build()
    {
        yield return new SceneObject("Music") { Components = [new SoundPlayer { m_bgmId = eBgmId.Narrative }] };
        foreach (var part in OpenCountry.build(eWeatherStatus.Sunset, sunHeight: 20f, sunHeading: -50f))
            yield return part;
        foreach (var part in buildRoad())
            yield return part;
        foreach (var part in buildFarm())
            yield return part;

        // The horses stand just behind the fence at z = 37, where the last camera clip looks;
        // moving them means moving its targets near (6, 41) too.
        var mare = OpenCountry.horse("bay", 6f, 41f, 205f, "EatingGrass");
        var foal = OpenCountry.horse("chestnut", 8.2f, 42.4f, 215f, "FoalIdle2", isFoal: true);
        yield return mare;
        yield return foal;

        var eye = new SceneObject("Eye") { Tag = Camera.MainTag, Components = [new Camera { FieldOfView = 42f }] };
        yield return eye;

        var root = new UINarrativeScene();
        var curtain = Ui.box("Curtain", RectTransform.Fill(), s_black);
        root.m_narrative.m_endAnimation += root.onEndAnimation;
        // The clips only capture root here and use it when they run, so it does no harm that
        // m_caption is set later, in buildScreen.
        root.m_story = tell(root, eye, curtain, mare, foal);
        yield return new SceneObject("NarrativeScene") { Components = [new NarrativeScene(), root.m_narrative, root.m_story] };
        yield return buildScreen(root, curtain);
    }

    /// <summary>A country road runs from the left far away to the farm.</summary>
    private static IEnumerable<SceneObject> buildRoad()
    {
        // Lies along z = 0, the line that the camera of the ride follows from x = -158 to -32.
        var road = new SceneObject("Road") { Components = [new ModelRenderer(SimpleShapes.Box(new Vector3(240f, 0.04f, 5f), Color.Hex(0xB79A74))) { CastsShadow = false }] };
        road.Transform.LocalPosition = new Vector3(-110f, 0f, 0f);
        yield return road;

        // The fixed seed gives the same roadside each time. All loops draw from one sequence, so
        // an added or removed draw changes everything placed after it.
        var random = new RandomSource(7);
        // The oak is listed twice, which makes it twice as likely as any other tree.
        string[] trees = ["tree-oak", "tree-poplar", "tree-blossom", "tree-oak", "tree-pine"];
        for (float x = -170f; x < -14f; x += random.Range(7f, 13f))
            yield return OpenCountry.thing(trees[random.Range(0, trees.Length)], x, random.Range(11f, 46f), random.Range(0f, 360f), random.Range(0.9f, 1.3f));
        for (float x = -172f; x < -12f; x += random.Range(5f, 10f))
            yield return OpenCountry.thing(random.Value < 0.5f ? "bush" : "hay-roll", x, random.Range(8f, 30f), random.Range(0f, 360f));
        for (float x = -170f; x < -10f; x += random.Range(1.6f, 3f))
            yield return OpenCountry.thing(random.Value < 0.6f ? "grass" : "flowers-white", x, random.Range(4f, 9f), random.Range(0f, 360f));
        for (float x = -168f; x < -8f; x += 3f)
            yield return OpenCountry.thing("fence", x, 6.2f);
        for (int i = 0; i < 4; i++)
            yield return OpenCountry.thing("hills", -210f + (i * 105f), 170f + (i % 2 * 30f), 90f, 1.5f);
    }

    private static IEnumerable<SceneObject> buildFarm()
    {
        yield return buildHome();
        yield return OpenCountry.thing("signpost", -2.4f, 5f, 10f);
        yield return OpenCountry.thing("lamp", 3.4f, 6f);
        yield return OpenCountry.thing("barn", -13f, 46f, 140f);
        yield return OpenCountry.thing("stable", 21f, 56f, 200f);
        yield return SceneryPiece.withSails(OpenCountry.thing("windmill", -24f, 66f, 160f));
        yield return OpenCountry.thing("tree-oak", -7f, 30f, 20f, 1.2f);
        yield return OpenCountry.thing("tree-blossom", 16f, 36f, 70f, 1.1f);
        yield return OpenCountry.thing("hay-bale", 11f, 47f, 25f);
        yield return OpenCountry.thing("trough", 3f, 46f, 90f);
        for (float x = -18f; x < 24f; x += 3f)
            yield return OpenCountry.thing("fence", x, 37f);
        // Runs from z = 8 to 35 at x = 5.5, beside the path. The camera of the meeting stays
        // inside this corner: it ends at x = 3.9, z = 35.8, short of both fences.
        for (float z = 8f; z < 36f; z += 3f)
            yield return OpenCountry.thing("fence", 5.5f, z, 90f);
        var random = new RandomSource(9);
        // Every third piece is a flower: 20 flowers and 40 tufts of grass.
        for (int i = 0; i < 60; i++)
            yield return OpenCountry.thing(i % 3 == 0 ? "flowers-pink" : "grass", random.Range(-16f, 24f), random.Range(8f, 48f), random.Range(0f, 360f));
    }

    /// <summary>The grandmother's house, with light in its windows.</summary>
    private static SceneObject buildHome()
    {
        SceneObject home = OpenCountry.thing("house-logs", -4.5f, 55f, 176f);
        // A model without panes gives a plain house, with neither light nor shine.
        if (LitWindows.findPanes(home.GetComponent<ModelRenderer>()!.Model) is not { } panes)
            return home;

        var light = new ModelRenderer(panes) { CastsShadow = false };
        light.Materials[0].Glow = 1f;
        // Slightly larger than the house, so that the glowing panes do not lie in the same plane
        // as the model's own and flicker against them.
        new SceneObject("Light", new Transform { LocalScale = new(1.004f) }) { Components = [light] }.SetParent(home, keepWorld: false);
        foreach (float side in new[] { -2.2f, 2.6f })
            new SceneObject("Shine", new Transform { LocalPosition = new(side, 1.7f, 3.1f) }) { Components = [new ParticleSystem(s_shine)] }.SetParent(home, keepWorld: false);
        return home;
    }

    /// <summary>From a bus window, up over the gate, and to the fence where somebody waits.</summary>
    private static TimelinePlayer tell(UINarrativeScene root, SceneObject eye, Box curtain, SceneObject mare, SceneObject foal)
    {
        // Key times count from the start of their clip; this one starts with the timeline, so Farm
        // is also its length.
        var ride = new PathClip
        {
            Keys =
            [
                look(0f, new(-158f, 2.1f, 0f), new(-140f, 2.6f, 24f)),
                look(4f, new(-112f, 2.15f, 0f), new(-94f, 2.8f, 24f)),
                look(8f, new(-66f, 2.1f, 0f), new(-46f, 3f, 20f)),
                look(Farm, new(-32f, 2.1f, 0f), new(-4f, 3f, 14f)),
            ],
        };
        // The camera jumps here from x = -32 to -5, and the curtain is fully dark at that moment.
        var arrival = new PathClip
        {
            Start = Farm,
            Keys =
            [
                look(0f, new(-5f, 1.5f, -4f), new(-1f, 2.4f, 20f)),
                look(5f, new(-3f, 4.2f, 3f), new(0f, 2.5f, 40f)),
                look(Fence - Farm, new(-1f, 5f, 17f), new(-0.5f, 2f, 50f)),
            ],
        };
        var meeting = new PathClip
        {
            Start = Fence,
            Keys =
            [
                look(0f, new(1.4f, 1.5f, 31f), new(6f, 1.2f, 41f)),
                look(End - Fence, new(3.9f, 1.8f, 35.8f), new(6.3f, 1.6f, 41f)),
            ],
        };
        var sound = new EventClip(_ => root.m_narrative.onPlayBusSfx());
        TimelineClip[] captions =
        [
            caption(1f, "story_01"), caption(6f, "story_02"), caption(Farm + 0.6f, "story_03"), caption(Farm + 5f, "story_04"),
            caption(Fence + 0.8f, "story_05"), caption(Fence + 5.5f, "story_06"),
        ];
        return new TimelinePlayer
        {
            Groups =
            [
                new ActorGroup("Eye", eye) { Tracks = [new TimelineTrack(ride, arrival, meeting), new TimelineTrack([sound, .. captions])] },
                new ActorGroup("Curtain", curtain.Owner)
                {
                    Tracks = [new TimelineTrack(fade(0f, 1f, 0f, 1.6f), fade(Farm - Blink, 0f, 1f), fade(Farm, 1f, 0f), fade(Fence - Blink, 0f, 1f), fade(Fence, 1f, 0f), fade(End - 1.2f, 0f, 1f, 1.2f))],
                },
                new ActorGroup("Mare", mare) { Tracks = [new TimelineTrack(move(Fence + 2f, "HeadUp"), move(Fence + 4.4f, "Idle"))] },
                new ActorGroup("Foal", foal) { Tracks = [new TimelineTrack(move(Fence + 4f, "FoalIdle3"))] },
            ],
        };

        EventClip caption(float start, string code) => new(_ => root.say(code)) { Start = start };

        // Only the alpha changes, in a straight line from one value to the other. The last fade
        // starts at 29.8 s and takes 1.2 s, so at 30.4 s the share is 0.5 and the curtain half
        // dark.
        ValueClip fade(float start, float from, float to, float length = Blink) =>
            new((_, share) => curtain.Color = Color.White.WithAlpha(from + ((to - from) * share))) { Start = start, Length = length };

        // An actor without a ModelAnimator is passed over.
        static EventClip move(float start, string clip) =>
            new(actor => actor.GetComponent<ModelAnimator>()?.Play(clip, 0.5f)) { Start = start };
    }

    /// <summary>
    /// Takes a point to look at, not a direction: from (-158, 2.1, 0) to (-140, 2.6, 24) the camera
    /// faces along (18, 0.5, 24). The two points must differ, or there is no direction.
    /// </summary>
    private static PoseKey look(float time, Vector3 from, Vector3 at) => new(time, from, Rotations.Look(at - from));

    private static SceneObject buildScreen(UINarrativeScene root, Box curtain)
    {
        // It fills the screen even while transparent, so it must not count as a target for input.
        curtain.IsTarget = false;
        root.m_caption = Ui.bold("Caption", RectTransform.BottomBar(92f, 120f, 120f, 22f), "", 30f);
        root.m_caption.Weight = FontWeight.Bold;
        return Ui.scene(root,
            curtain,
            Ui.box("LowerBar", RectTransform.BottomBar(120f), s_black with { Top = Color.Black.WithAlpha(0f), Bottom = Color.Black.WithAlpha(0.8f) }),
            root.m_caption,
            Ui.button("Skip", RectTransform.At(Anchor.TopRight, -28f, -24f, 150f, 58f), StringHelper.get(eString.Skip), root.onSkip, eButtonLook.Quiet));
    }
}
