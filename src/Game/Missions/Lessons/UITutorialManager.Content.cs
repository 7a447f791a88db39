/*
 * Fills the lesson overlay for one step and takes it away again. createContent runs once the
 * step's own delay is over: it looks up the table row, turns the parts on, then turns off what the
 * row or the step doesn't want, and places guide, hand and skip button. m_shown keeps that step,
 * so that place can do its work again when the window is resized. setActiveChilds(false) hides the
 * parts and forgets the step, after which a resize does nothing.
 */
using System.Collections;
using System.Numerics;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Missions;

// What the player sees of a step.
public partial class UITutorialManager
{
    /// <summary>
    /// Indexed by the number of an eAnchor value, so LT is entry 0 and RT entry 4; the same holds
    /// for m_skipAnchors.
    /// </summary>
    private readonly List<SceneObject> m_npcAnchors = [];
    private readonly List<SceneObject> m_skipAnchors = [];

    private SceneObject m_block = null!;
    private Image m_bg = null!;
    private SceneObject m_contents = null!;
    private SceneObject m_npc = null!;
    private SceneObject m_next = null!;
    private Label m_npcText = null!;
    private SceneObject? m_touchToNext;
    private SceneObject m_npcTextBg = null!;
    private SceneObject m_hand = null!;
    private UIClickHand? m_clickHand;
    private bool m_isAutoContentBgSize = true;
    private Vector2 m_contentBgMargin;
    private Color m_initBgColor = Color.White;
    private Routine? m_coActiveSkipButton;
    private UITutorial? m_shown;

    protected override void OnWake()
    {
        base.OnWake();
        m_initBgColor = m_bg.Color;
        m_clickHand = UIClickHand.create(m_hand, m_hand.Transform.Position, UIClickHand.eDir.Left, UIClickHand.eMotion.Toggle);
    }

    protected override void OnEnabled() => Screen.Resized += place;

    protected override void OnDisabled() => Screen.Resized -= place;

    /// <summary>Puts the guide, the hand and the way out where the step wants them.</summary>
    private void place()
    {
        if (!m_shown.IsAlive())
            return;

        setActiveHand(m_shown);
        m_npc.Transform.Position = m_npcAnchors[(int)m_shown.contentAnchor].Transform.Position;
        setSkipPosition(m_shown.skipAnchor);
    }

    private void createContent(UITutorial tutorial)
    {
        // A wait left from the step before would otherwise show the skip button during this one,
        // even where the row allows no skipping.
        StopRoutine(m_coActiveSkipButton);
        setActiveChilds(true);
        if (Logx.isActive)
            Logx.trace("Tutorial createContent {0}", tutorial.id);
        if (getTable().getRow(tutorial.id) is not { } row)
        {
            setActiveChilds(false);
            return;
        }

        m_npc.SetActive(row.npcTextId > 0);
        if (row.npcTextId > 0)
            setNpcText(row.npcTextId);
        m_next.SetActive(!tutorial.isSelfClose);
        // Has to follow the lines that switch m_npc and m_next, since eHide.All turns both off
        // again.
        setHideUI(tutorial.hide);
        tutorial.createContent(m_contents, m_npc.SiblingIndex);
        if (tutorial.isUpContent)
            m_npc.SiblingIndex = tutorial.Owner.SiblingIndex + 1;
        if (row.exResId > 0)
            loadExResource(row.exResId, tutorial);
        m_shown = tutorial;
        place();
        m_touchToNext?.SetActive(!tutorial.isSelfClose);

        // The lesson counts as seen when its last step appears, not when it is closed. end sets
        // the lesson type to None but leaves m_curId, so isRunning still holds and Escape moves on
        // without asking.
        if (tutorial.id == m_endTutorialId)
        {
            m_skip.button.SetActive(false);
            end();
        }
        else if (row.isSkip)
        {
            m_coActiveSkipButton = StartRoutine(coActiveSkipButton());
        }
        else
        {
            m_skip.button.SetActive(false);
        }

        FirebaseAnalytics.logEvent(row.startAnalysticsId);
    }

    private void setActiveChilds(bool isActive)
    {
        foreach (SceneObject part in new SceneObject[] { m_hand, m_bg, m_npc, m_next, m_npcText, m_npcTextBg, m_skip.button })
            part.SetActive(isActive);
        if (isActive)
            return;

        m_touchToNext?.SetActive(false);
        m_shown = null;
    }

    /// <summary>
    /// With auto size the bubble takes the measured size and the hint follows. With the guide 190
    /// and the hint 30 high, a bubble of 150 gives (190 - 150) / 2 - 30 - 2 = -12; one of 110 gives
    /// 8, which is capped at 0.
    /// </summary>
    private void setNpcText(int textId)
    {
        string text = StringHelper.get(textId);
        m_npcText.Text = text;
        if (!m_isAutoContentBgSize)
            return;

        Vector2 size = UIHelper.getTextPreferredSize(m_npcText, text, new Vector3(m_contentBgMargin, 0f));
        m_npcTextBg.Rect().Size = size;
        // A long text reaches below the person; the hint stays under it.
        if (m_touchToNext?.Rect() is { } hint)
            hint.AnchoredPosition = new(hint.AnchoredPosition.X, MathF.Min(0f, ((m_npc.Rect().SizeDelta.Y - size.Y) / 2f) - hint.SizeDelta.Y - 2f));
    }

    private void setHideUI(UITutorial.eHide hide)
    {
        m_bg.Color = Color.Black.WithAlpha(hide == UITutorial.eHide.None ? m_initBgColor.A : 0.1f);
        if (hide != UITutorial.eHide.All)
            return;

        m_skip.button.SetActive(false);
        m_npc.SetActive(false);
        m_next.SetActive(false);
    }

    private void loadExResource(int resourceId, UITutorial tutorial)
    {
        // One extra resource is held at a time; without this the field would lose the old one and
        // nothing here could destroy it.
        destroyExResource();
        m_exResource = GameResourceHelper.getInstance().instantate<UIExTutorial>(resourceId);
        if (m_exResource is not null)
            UIHelper.setParent(tutorial, m_exResource, m_exResource.setParentOption);
    }

    private void setActiveHand(UITutorial tutorial)
    {
        m_hand.SetActive(tutorial.handPosition.IsAlive());
        if (!tutorial.handPosition.IsAlive())
            return;

        Transform place = tutorial.handPosition.Transform;
        m_hand.SetAsLastSibling();
        m_hand.Transform.Position = place.Position;
        m_hand.Transform.LocalRotation = place.LocalRotation;
        m_hand.Transform.LocalScale = place.LocalScale * new Vector3(tutorial.isRightHand ? -1f : 1f, 1f, 1f);
        m_clickHand?.setActive(true);
    }

    private void setSkipPosition(eAnchor anchor)
    {
        m_skip.button.Transform.Position = m_skipAnchors[(int)anchor].Transform.Position;
        // place calls this after setActiveHand, so the button ends up as the last sibling, behind
        // the hand in order.
        m_skip.button.SetAsLastSibling();
    }

    /// <summary>Nobody should leave by a tap that was meant for the screen before.</summary>
    private IEnumerator coActiveSkipButton()
    {
        m_skip.button.SetActive(false);
        yield return Wait.RealSeconds(m_skip.activeDelay);
        m_skip.button.SetActive(true);
    }
}
