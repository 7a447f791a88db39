using System.Collections;
using System.Numerics;
using Fernhoof.Widgets;

namespace Fernhoof.Missions;

/// <summary>
/// A step of a lesson, on the part of a screen that it is about. While it is the step's turn that part lies in front of
/// the veil; then it goes back to where it was.
/// </summary>
public class UITutorial : Component
{
    private const float PulseSize = 0.05f;
    private const float PulseSpeed = 0.1f;

    private readonly OriData m_oriData = new();

    private Vector3 m_oriScale = Vector3.One;
    private Routine? m_coScaleEffect;
    private Routine? m_coEnable;
    private bool m_isTimeStopped;

    /// <summary>What is hidden while the step is shown: nothing, the veil, or the guide and all buttons too.</summary>
    public enum eHide
    {
        None,
        Bg,
        All,
    }

    public eTutorialType tutorialType { get; set; }

    /// <summary>Row of the table; 0 never reports.</summary>
    public int id { get; set; }

    /// <summary>Game time stands still while it is shown.</summary>
    public bool isPause { get; set; }

    /// <summary>It ends by something that the player does in it, not by a tap anywhere.</summary>
    public bool isSelfClose { get; set; }

    /// <summary>The button inside that ends it.</summary>
    public Button? selfCloseButton { get; init; }

    /// <summary>The guide stands before it, not behind.</summary>
    public bool isUpContent { get; set; }

    public bool isFullAndReset { get; set; }

    /// <summary>Where a hand points; none without one.</summary>
    public SceneObject? handPosition { get; set; }

    public bool isRightHand { get; set; }
    public UITutorialManager.eAnchor contentAnchor { get; set; } = UITutorialManager.eAnchor.LT;
    public UITutorialManager.eAnchor skipAnchor { get; set; } = UITutorialManager.eAnchor.RB;
    public eHide hide { get; set; }
    public bool isScaleEffect { get; set; }

    /// <summary>For a part whose place among its neighbours matters.</summary>
    public bool isRestoreSiblingIndex { get; set; }

    /// <summary>Seconds of the game until it reports, once its part of the screen is there.</summary>
    public float enableDelay { get; set; }

    /// <summary>Seconds without any touch before it is shown.</summary>
    public float activeDelay { get; set; }

    /// <summary>Other parts that come with it.</summary>
    public List<ExtraObject> m_extraObjects { get; init; } = [];

    /// <summary>It is back in its place.</summary>
    public Action? m_onCloseEvent { get; set; }

    public Action? destroyCallback { get; set; }

    public bool isComplete() => UITutorialManager.orNull is not { } manager || manager.isComplete(tutorialType);

    /// <summary>Reports the step; with isCurrent it is its turn at once.</summary>
    public void startEnable(bool isCurrent)
    {
        StopRoutine(m_coEnable);
        m_coEnable = isComplete() ? null : StartRoutine(coEnable(isCurrent));
    }

    /// <summary>The player did what the step asks for. At another time, it leaves the lesson where it is.</summary>
    public void onClose()
    {
        if (UITutorialManager.orNull is { Owner.ActiveInHierarchy: true } manager && (int)manager.curId == id && !isComplete() && manager.isCurTutorialStatus(tutorialType))
            manager.setNextId();
    }

    public void createHandPosition(bool isRight, Vector3 localPosition)
    {
        if (handPosition.IsAlive())
            return;

        handPosition = new SceneObject("HandPosition", new RectTransform { SizeDelta = default });
        UIHelper.setParent(Owner, handPosition, SetParentOption.notFullAndNotReset());
        handPosition.Transform.LocalPosition = localPosition;
        if (isRight)
            handPosition.Transform.LocalScale = new(-1f, 1f, 1f);
    }

    public virtual void setScaleEffect(bool active)
    {
        if (!isScaleEffect)
            return;

        StopRoutine(m_coScaleEffect);
        m_coScaleEffect = null;
        Transform.LocalScale = m_oriScale;
        if (active && Owner.ActiveInHierarchy)
        {
            m_coScaleEffect = StartRoutine(CoroutineHelper.coPingPongValue(
                m_oriScale.X, m_oriScale.X + PulseSize, PulseSpeed, isLoop: true, (scale, _) => Transform.LocalScale = new(scale)));
        }
    }

    /// <summary>Puts everything back.</summary>
    public virtual void restoreTutorialStatus()
    {
        stopTime(false);
        if (ReferenceEquals(Owner.Parent, m_oriData.parent))
            return;

        if (!m_oriData.parent.IsAlive())
        {
            // The screen that it came from has closed meanwhile.
            Owner.Destroy();
            m_extraObjects.ForEach(static extra => extra.obj.Destroy());
            return;
        }

        setScaleEffect(false);
        m_oriData.restore(Owner, isRestoreSiblingIndex);
        foreach (ExtraObject extra in m_extraObjects)
            extra.oriData.restore(extra.obj, isSiblingIndex: true);
        m_onCloseEvent?.Invoke();
    }

    /// <summary>Lifts the part in front of the veil.</summary>
    public virtual void createContent(SceneObject parent, int contentSiblingIndex)
    {
        stopTime(isPause);
        m_oriData.lift(Owner, parent);
        if (isFullAndReset)
            UIHelper.setParent(parent, Owner, SetParentOption.fullAndReset());
        Owner.SiblingIndex = contentSiblingIndex + 1;
        setScaleEffect(true);
        for (int i = 0; i < m_extraObjects.Count; i++)
        {
            m_extraObjects[i].oriData.lift(m_extraObjects[i].obj, parent);
            m_extraObjects[i].obj.SiblingIndex = contentSiblingIndex + 2 + i;
        }
    }

    protected override void OnWake()
    {
        m_oriScale = Transform.LocalScale;
        m_oriData.record(Owner);
        m_extraObjects.ForEach(static extra => extra.oriData.record(extra.obj));
        if (isSelfClose && selfCloseButton is { } button)
            button.Clicked += onClose;
    }

    protected override void OnEnabled()
    {
        if (!UITutorialManager.isNullInstance())
            startEnable(isCurrent: false);
    }

    protected override void OnDisabled()
    {
        if (id != 0 && UITutorialManager.orNull is { Owner.ActiveInHierarchy: true } manager && !isComplete())
            manager.removeTutorialObject(this);
    }

    /// <summary>A screen is just being loaded, or another window lies over that of the step.</summary>
    private bool isCovered() => UISceneLoader.IsLoading
        || (Owner.GetComponentInParent<UIWindow>() is { } window && UIHelper.instance.windowHelper.getCurrentWindow() is { } top && top != window);

    /// <summary>Counted like all pauses: a game that was minimised meanwhile must not go on behind the guide.</summary>
    private void stopTime(bool isStopped) => TimeHelper.hold(ref m_isTimeStopped, isStopped);

    private IEnumerator coEnable(bool isCurrent)
    {
        if (enableDelay > 0f)
        {
            yield return Wait.Seconds(enableDelay);
            while (isCovered())
                yield return null;
        }

        if (isRestoreSiblingIndex || m_oriData.parent is null)
            m_oriData.record(Owner);
        if (id == 0 || UITutorialManager.orNull is not { } manager
            || GameTableHelper.instance.getRow<TutorialRow>(eTable.Tutorial, id) is not { } row)
            yield break;

        // Another lesson may have come between the steps.
        if (row.isFirst || isCurrent)
            manager.checkBegin(tutorialType);

        // A button that can't be pressed would hold the player; whoever shows it may just be deciding that.
        if (selfCloseButton is not null)
        {
            do
                yield return null;
            while (!selfCloseButton.Interactable);
        }

        manager.addTutorialObject(this, isCurrent);
    }

    /// <summary>Another part that comes with a step.</summary>
    public sealed class ExtraObject(SceneObject obj)
    {
        public SceneObject obj { get; } = obj;

        public OriData oriData { get; } = new();
    }

    /// <summary>Where a part came from, and how it lay there.</summary>
    public sealed class OriData
    {
        private (Vector2 AnchorMin, Vector2 AnchorMax, Vector2 Size, Vector2 Position) m_rect;

        public SceneObject? parent { get; private set; }

        public int siblingIndex { get; private set; }

        public void record(SceneObject part) => (parent, siblingIndex) = (part.Parent, part.SiblingIndex);

        /// <summary>It is seen at the same place and as large as before.</summary>
        public void lift(SceneObject part, SceneObject above)
        {
            RectTransform rect = part.Rect();
            m_rect = (rect.AnchorMin, rect.AnchorMax, rect.SizeDelta, rect.AnchoredPosition);
            (Vector2 size, Vector3 position) = (rect.Size, rect.Position);
            part.SetParent(above);
            // It stays at its side of the screen if the window changes its size.
            var middle = new Vector2(rect.LocalPosition.X, rect.LocalPosition.Y) / above.Rect().Size;
            rect.Anchor = new(0.5f + (MathF.Round(middle.X * 2f) * 0.5f), 0.5f + (MathF.Round(middle.Y * 2f) * 0.5f));
            rect.SizeDelta = size;
            rect.Position = position;
        }

        public void restore(SceneObject part, bool isSiblingIndex)
        {
            if (!parent.IsAlive() || !part.IsAlive())
                return;

            part.SetParent(parent);
            RectTransform rect = part.Rect();
            (rect.AnchorMin, rect.AnchorMax, rect.SizeDelta, rect.AnchoredPosition) = m_rect;
            if (isSiblingIndex)
                part.SiblingIndex = siblingIndex;
        }
    }
}
