using Fernhoof.Missions;

namespace Fernhoof.Races;

/// <summary>What the first race teaches: the ring, the rhythm, and the gallop. The race waits while the player reads.</summary>
internal static class RaceLesson
{
    [Template("UI/Prefab/UITutorial_111")]
    private static SceneObject buildRing()
    {
        // The race's screen takes it in first. Lifted in front of the veil before that, it would be put back behind it.
        var lesson = new UITutorial { enableDelay = 0.1f };
        lesson.m_onCloseEvent = () => lesson.Owner.Destroy();
        return new("UITutorial_111", RectTransform.Fill())
        {
            Components = [step(lesson, 111, UITutorial.eHide.None)],
            Children = [UIRaceTabCircle.buildExample(new RectTransform { AnchoredPosition = new(0f, -64f) })],
        };
    }

    [Template("UI/Prefab/UITutorial_114")]
    private static SceneObject buildRhythm() => build(new UIRaceRunTutorial(), eTutorialId.Tutorial_114);

    [Template("UI/Prefab/UITutorial_115")]
    private static SceneObject buildTap() => build(new UIRaceRunTutorial(), eTutorialId.Tutorial_115);

    [Template("UI/Prefab/UITutorial_119")]
    private static SceneObject buildGallop()
    {
        // Only once the ring before it has been tapped, and the player sees his horse from behind again.
        var gallop = new UIRaceRunTutorial { enableDelay = 7.5f };
        SceneObject tree = build(gallop, eTutorialId.RaceGallop);
        // On the gallop button.
        gallop.handPosition = new SceneObject("HandPosition", RectTransform.At(Anchor.BottomRight, -120f, 130f, 0f, 0f));
        gallop.handPosition.SetParent(tree, keepWorld: false);
        return tree;
    }

    private static SceneObject build(UIRaceRunTutorial lesson, eTutorialId id) =>
        new($"UITutorial_{(int)id}", RectTransform.Fill()) { Components = [step(lesson, (int)id, UITutorial.eHide.Bg)] };

    private static UITutorial step(UITutorial lesson, int id, UITutorial.eHide hide)
    {
        lesson.tutorialType = eTutorialType.Farm;
        lesson.id = id;
        lesson.isPause = true;
        lesson.isUpContent = true;
        lesson.isFullAndReset = true;
        lesson.hide = hide;
        lesson.contentAnchor = UITutorialManager.eAnchor.CT;
        return lesson;
    }
}
