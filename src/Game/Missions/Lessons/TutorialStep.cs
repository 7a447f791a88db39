using Fernhoof.Widgets;

namespace Fernhoof.Missions;

/// <summary>Makes parts of screens steps of a lesson.</summary>
public static class TutorialStep
{
    /// <summary>A button that the player is led to. The step ends when it is pressed.</summary>
    public static Button on(Button button, eTutorialType type, int id, UITutorialManager.eAnchor guide, float activeDelay)
    {
        var hand = new SceneObject("HandPosition", new RectTransform { SizeDelta = default, AnchoredPosition = new(10f, -6f) });
        hand.SetParent(button.Owner, keepWorld: false);
        button.Owner.Add(new UITutorial
        {
            tutorialType = type,
            id = id,
            isSelfClose = true,
            selfCloseButton = button,
            isRestoreSiblingIndex = true,
            handPosition = hand,
            contentAnchor = guide,
            skipAnchor = UITutorialManager.eAnchor.RT,
            activeDelay = activeDelay,
        });
        return button;
    }

    /// <summary>
    /// A step that the guide only speaks at; it comes and goes with the part of the screen that it belongs to. Null when the
    /// lesson was seen before.
    /// </summary>
    public static T? create<T>(SceneObject parent, eTutorialType type, eTutorialId id, Action<T> set)
        where T : UITutorial, new()
    {
        if (UITutorialManager.orNull is not { } manager || manager.isComplete(type))
            return null;

        var place = new SceneObject($"UITutorial{id}", new RectTransform { SizeDelta = default });
        UIHelper.setParent(parent, place, SetParentOption.notFullAndReset());
        T step = place.AddComponent<T>();
        (step.tutorialType, step.id, step.enableDelay) = (type, (int)id, 0.1f);
        set(step);
        step.startEnable(isCurrent: false);
        return step;
    }
}
