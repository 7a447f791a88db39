/*
 * Builds the tree of the race's interface and hands its nodes to the scene and its mediator. Each
 * node is assigned to its field in the same expression that adds it to the tree, so the tree and
 * the fields cannot drift apart. Many nodes are bare points or groups on which the mediator later
 * hangs the pieces it loads; others, such as the flashes, the goal camera and the skip button, are
 * complete here.
 */
using Engine.Scenes;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceScene
{
    [SceneSource("Race_UI")]
    private static IEnumerable<SceneObject> build()
    {
        // The scene comes first because the mediator that receives the anchors belongs to it.
        var scene = new UIRaceScene();
        UIRaceMediator pieces = scene.m_mediator;
        // Kept in a field of the scene because the watcher's count-down is later loaded onto this
        // group.
        scene.pieces = Ui.group("Pieces", RectTransform.Fill());
        // The order of the children is the order of the layers: Gallop, GallopGauge and GallopHand
        // share one point and must stay in that order. Both ring anchors also share a point, so
        // one ring has to be hidden while the other is in use.
        yield return Ui.scene(scene,
            flash("DamageFlash", 0.75f, new EdgeGlow { Color = Theme.Bad }, out pieces.m_DamageFlash),
            pieces.m_horseRankParent = Ui.group("HorseNames", RectTransform.Fill()),
            pieces.m_tabPosition = Ui.group("Tab", RectTransform.Fill()),
            scene.m_rankingPosition = place("Ranking", Anchor.TopLeft, 12f, -12f),
            scene.m_raceInfoPosition = place("RaceInfo", Anchor.TopRight, -84f, -12f),
            scene.m_racePausePosition = place("RacePause", Anchor.TopRight, -14f, -12f),
            pieces.m_news = RaceNews.build(RectTransform.At(Anchor.Top, 20f, -66f, 420f, 44f)),
            pieces.m_goalCamera = goalCamera(pieces),
            pieces.m_runTabBarPosition = place("RunTarget", Anchor.Bottom, -230f, 170f),
            // Beside the player's horse, which waits in its stall.
            pieces.m_startTabBarPosition = place("StartTarget", Anchor.Bottom, -230f, 170f),
            pieces.m_raceTargetGuidePosition = place("TargetGuide", Anchor.Top, 0f, -112f),
            pieces.m_decisionPosition = Ui.group("Decision", RectTransform.At(Anchor.Bottom, 0f, 12f, 940f, 110f)),
            pieces.m_raceSpinRankPosition = place("AutoRank", Anchor.BottomRight, -116f, 168f),
            pieces.m_gallopPosition = place("Gallop", Anchor.BottomRight, -130f, 160f),
            pieces.m_normalGallopGaugePosition = place("GallopGauge", Anchor.BottomRight, -130f, 160f),
            pieces.m_gallopHandPosition = place("GallopHand", Anchor.BottomRight, -130f, 160f),
            pieces.m_lastGallopGaugePosition = place("StaminaGauge", Anchor.BottomRight, -130f, 26f),
            pieces.m_Camera = UIHoldableButtonCamera.build(RectTransform.At(Anchor.BottomLeft, 18f, 18f, 76f, 76f)),
            pieces.m_steering = UIRaceSteering.build(RectTransform.At(Anchor.BottomLeft, 108f, 23f, 142f, 66f)),
            pieces.m_tmpSpeed = RaceSpeedMeter.build(),
            pieces.m_Debug = UIRaceDebug.build(),
            scene.m_caption = RaceCaption.build(),
            scene.pieces,
            pieces.m_skipButton = skipButton(scene),
            flash("PhotoFlash", 0.85f, new Image { Color = Color.White }, out pieces.m_PhotoFlash));
    }

    /// <summary>A point that a piece hangs on, by its own pivot.</summary>
    private static SceneObject place(string name, Anchor anchor, float x, float y) =>
        Ui.group(name, new RectTransform { Anchor = anchor.Point(), SizeDelta = default, AnchoredPosition = new(x, y) });

    /// <summary>Never quite opaque: nobody should be dazzled, or lose sight of his horse.</summary>
    private static SceneObject flash(string name, float strength, Graphic image, out Flash flash)
    {
        // The image fills its parent, so it must not catch taps; the group below lets the pointer
        // through as well.
        image.IsTarget = false;
        // Starts invisible. The strength sits in the group's alpha, apart from the image's own, so
        // a fully lit image still shows at 0.75 or whatever strength was given.
        image.Color = image.Color.WithAlpha(0f);
        return new(name, RectTransform.Fill()) { Components = [new CanvasGroup { Alpha = strength, StopsPointer = false }, image, flash = new Flash()] };
    }

    private static SceneObject goalCamera(UIRaceMediator pieces)
    {
        // The inset of 6 on each side equals the frame's border width, so the border runs around
        // the picture and not over it: a view of 302 by 176 leaves 290 by 164.
        pieces.m_imgCamera = new SceneObject("Picture", RectTransform.Fill(6f, 6f, 6f, 6f)).Add(new RawImage { IsTarget = false });
        pieces.m_imgCameraFrame = Ui.box("Frame", RectTransform.Fill(), new BoxStyle { Radius = 14f, Top = Color.Clear, Border = Color.White, BorderWidth = 6f });
        pieces.m_imgCameraFrame.IsTarget = false;
        // The small flash is a child of this view, so it is seen just while the goal picture is
        // shown.
        SceneObject view = Ui.group("GoalCamera", RectTransform.At(Anchor.TopRight, -14f, -164f, 302f, 176f), pieces.m_imgCamera, pieces.m_imgCameraFrame,
            flash("PhotoFlashMini", 0.9f, new Image { Color = Color.White }, out pieces.m_PhotoFlashMini));
        view.SetActive(false);
        return view;
    }

    private static SceneObject skipButton(UIRaceScene scene)
    {
        SceneObject button = Ui.button("Skip", RectTransform.At(Anchor.BottomRight, -24f, 24f, 220f, 62f), StringHelper.get("race_skip"), scene.onSkip, eButtonLook.Calm, "mark_skip");
        // Hidden until the mediator's setEnableSkip shows it.
        button.SetActive(false);
        return button;
    }
}
