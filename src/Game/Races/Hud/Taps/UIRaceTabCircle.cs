using System.Collections;
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>
/// A ring that shrinks towards coloured bands. Where it is when the player taps decides how good the tap was; a ring that
/// nobody taps is a miss.
/// </summary>
public partial class UIRaceTabCircle : UIRaceObject
{
    /// <summary>Seconds that a ring takes from full size to nothing.</summary>
    public const float RingTime = 2f;

    private const float FadeDelay = 0.01f;
    private const float FadeSpeed = 4f;

    // The hand takes so many seconds to come down.
    private const float HandPress = 0.3f;

    public float m_ringMoveTime = RingTime;

    public List<Region> m_regions = [];

    /// <summary>Seconds that a result is read before the next step.</summary>
    public float m_nextTabDelay = 1.5f;

    /// <summary>The pointing hand comes when the bands would be hit if they reached that much further.</summary>
    public float m_clickHandExpandEndRegion = 1.5f;

    protected RingArt m_ring = null!;
    protected eTabKind m_tabKind;
    protected int m_count = 3;

    private readonly List<SceneObject> m_objTextDecision = [];
    private Label? m_txtCountDown;
    private CanvasGroup? m_regionCanvasGroup;
    private SceneObject? m_objEffect;
    private Graphic? m_imgCenter;
    private SceneObject? m_clickHandDummy;
    private UIClickHand? m_clickHand;
    private Color m_oriImgCenterColor = Color.White;
    private Routine? m_coMovePin;
    private RingArt? m_movePin;
    private Routine? m_coInactiveBar;
    private Routine? m_coInactivePin;

    /// <summary>Under this preference the game remembers that the hand was shown; null for no hand.</summary>
    public virtual string? clickHandPlayerPrefsKey => null;

    public bool isMovingPin => m_coMovePin is { IsRunning: true };

    /// <summary>Rings still to come in the count-down.</summary>
    public int count => m_count;

    public override void initialize(UIRaceMediator mediator)
    {
        loadClickHand();
        inactivePins();
    }

    /// <summary>The ring starts from full size. If nobody taps, the callback hears of a miss.</summary>
    public virtual void movePin(Action<eRaceTabRegion>? callback)
    {
        showCount();
        // On a slow computer the last ring may have gone before its result was read.
        hideDecisions();
        stopPin();
        m_coMovePin = StartRoutine(coMovePin(callback));
    }

    public void stopPin()
    {
        m_ring.ahead = 0f;
        m_coMovePin?.Stop();
        m_coMovePin = null;
        m_coInactiveBar?.Stop();
        m_coInactiveBar = null;
    }

    /// <summary>What a tap is worth while the ring has this size.</summary>
    public static eRaceTabRegion judge(List<Region> bands, float scale, float expand = 1f) =>
        bands.Find(band => band.start <= scale && scale < band.end * expand)?.type ?? eRaceTabRegion.Miss;

    /// <summary>What a tap would be now; bands may reach further out for a hint that comes early.</summary>
    public eRaceTabRegion getResult(float expand = 1f) => findResult(m_ring.Transform.LocalScale.X, expand);

    public eRaceTabRegion getResultAndSetDecision()
    {
        eRaceTabRegion region = getResult();
        showDecision(region);
        return region;
    }

    public void setDecision(eRaceTabRegion region, Action<eRaceTabRegion>? callback)
    {
        eSfxId sound = region switch
        {
            eRaceTabRegion.Perfect => eSfxId.Race_Point_perfect,
            eRaceTabRegion.Good => eSfxId.Race_Point_collect,
            eRaceTabRegion.Miss => eSfxId.Race_Point_fail,
            _ => eSfxId.None,
        };
        if (sound != eSfxId.None)
            GameSoundHelper.post(sound);
        setActiveClickHand(false);
        callback?.Invoke(region);
    }

    /// <summary>The ring has done its work: it fades, and in the count-down the attempt counts.</summary>
    public void setPinDisable(eRaceTabRegion region)
    {
        if (m_txtCountDown is not null && m_count > 0)
            decCount(region);
        if (m_movePin is null)
            return;

        m_coInactivePin?.Stop();
        m_coInactivePin = StartRoutine(coInactivePin(m_movePin));
        m_movePin = null;
    }

    /// <summary>Takes the ring of the run away, bands first.</summary>
    public void setCenterDiable()
    {
        if (m_tabKind == eTabKind.Race)
            m_coInactiveBar = StartRoutine(coInactiveBar());
    }

    public virtual void decCount(eRaceTabRegion region)
    {
        m_count--;
        if (m_count == 0)
            m_txtCountDown?.Owner.SetActive(false);
        else
            showCount();
    }

    public void setEnableEffect(bool isEnabled) => m_objEffect?.SetActive(isEnabled);

    public void setRegionCanvasGroupAlpha(float alpha)
    {
        if (m_regionCanvasGroup is not null)
            m_regionCanvasGroup.Alpha = alpha;
    }

    public void lerpCenterAlpha(float t)
    {
        if (m_imgCenter is not null)
            m_imgCenter.Color = m_oriImgCenterColor.WithAlpha(Math.Clamp(t, 0f, 1f));
    }

    public void setActiveClickHand(bool isActive)
    {
        if (m_clickHand.IsAlive())
            m_clickHand.setActive(isActive);
    }

    public void inactivePins() => m_ring.Owner.SetActive(false);

    protected override void OnWake()
    {
        base.OnWake();
        if (m_imgCenter is not null)
            m_oriImgCenterColor = m_imgCenter.Color;
    }

    private void loadClickHand()
    {
        if (clickHandPlayerPrefsKey is not { } key || PlayerPrefsHelper.isNullInstance() || PlayerPrefsHelper.instance.hasKey(key) || m_clickHandDummy is null)
            return;

        PlayerPrefsHelper.instance.setIntLater(key, 1);
        m_clickHand = UIClickHand.create(m_clickHandDummy, m_clickHandDummy.Transform.Position, UIClickHand.eDir.Left, UIClickHand.eMotion.Idle);
        setActiveClickHand(false);
    }

    private void showCount()
    {
        if (m_txtCountDown is not null)
            m_txtCountDown.Text = m_count.ToString(CultureInfo.InvariantCulture);
    }

    private IEnumerator coMovePin(Action<eRaceTabRegion>? callback)
    {
        m_coInactivePin?.Stop();
        m_movePin = m_ring;
        m_ring.Owner.SetActive(true);
        GameSoundHelper.post(eSfxId.Race_Point_create);
        setEnableEffect(false);
        m_ring.Color = Color.White;
        bool isHandShown = false;
        bool isHandPressing = false;
        for (float elapsed = 0f; elapsed < m_ringMoveTime;)
        {
            elapsed += Time.Delta;
            float t = Math.Min(elapsed / m_ringMoveTime, 1f);
            m_ring.Transform.LocalScale = new(1f - t);
            m_ring.ahead = Time.Delta / m_ringMoveTime;
            m_ring.MarkChanged();
            lerpCenterAlpha(t);
            if (!isHandShown && getResult(m_clickHandExpandEndRegion) == eRaceTabRegion.Good)
            {
                isHandShown = true;
                setActiveClickHand(true);
            }

            // It presses when the player should.
            if (isHandShown && !isHandPressing && findResult(1f - t - (HandPress / m_ringMoveTime)) == eRaceTabRegion.Perfect)
            {
                isHandPressing = true;
                if (m_clickHand.IsAlive())
                    m_clickHand.play(UIClickHand.eMotion.Toggle);
            }

            yield return null;
        }

        showDecision(eRaceTabRegion.Miss);
        setDecision(eRaceTabRegion.Miss, callback);
        setCenterDiable();
        setPinDisable(eRaceTabRegion.Miss);
        m_coMovePin = null;
        m_movePin = null;
    }

    private eRaceTabRegion findResult(float scale, float expand = 1f) => judge(m_regions, scale, expand);

    private void showDecision(eRaceTabRegion region)
    {
        if (m_objTextDecision.Count == 0)
            return;

        SceneObject text = m_objTextDecision[Math.Min((int)region, m_objTextDecision.Count - 1)];
        text.SetActive(true);
        text.Transform.LocalScale = new(0.4f);
        text.Animate().ScaleTo(1f, 0.22f, Ease.BackOut);
        StartRoutine(coNextTab());
    }

    private IEnumerator coNextTab()
    {
        yield return null;
        yield return Wait.Seconds(m_nextTabDelay);
        setTexDisable();
    }

    private void hideDecisions() => m_objTextDecision.ForEach(static text => text.SetActive(false));

    private void setTexDisable()
    {
        hideDecisions();
        if (m_txtCountDown is null)
            return;

        if (m_count <= 0)
            GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eRaceCase.Run));
        else
            GameMsgHelper.post(new setCountDown());
    }

    private IEnumerator coInactivePin(RingArt pin)
    {
        yield return Wait.Seconds(FadeDelay);
        yield return CoroutineHelper.coChangeValue(1f, 0f, FadeSpeed, (alpha, _) => pin.Color = Color.White.WithAlpha(alpha));
        pin.Owner.SetActive(false);
    }

    private IEnumerator coInactiveBar()
    {
        yield return CoroutineHelper.coChangeValue(1f, 0f, 1f, (alpha, _) => setRegionCanvasGroupAlpha(alpha));
        yield return Wait.Seconds(1f);
        Owner.SetActive(false);
    }

    /// <summary>A band of the target: a ring that has shrunk into it gives this result.</summary>
    public sealed class Region
    {
        public eRaceTabRegion type;

        /// <summary>Scale of the ring, from 1 down to 0. The end does not belong to the band.</summary>
        public float start;
        public float end;
    }
}
