using System.Collections;
using Engine.Input;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The button that the player holds to gallop.</summary>
public partial class UIRaceGallop : UIRaceObject, IPointerDown, IPointerUp
{
    private const float HintGauge = 50f;

    // A gallop needs half a second to get going, so many short ones take a horse no further than half as many long ones.
    private const float LeastGallop = 30f;

    // In the last stretch nothing is gained by waiting.
    private const float LeastLastGallop = 1f;

    // Pixels that the pointer may wander before it steers.
    private const float SteerWay = 70f;

    private SceneObject m_clickHandDummy = null!;
    private Routine? m_coUpdate;
    private eGallopGauge m_gallopType = eGallopGauge.Normal;
    private UIClickHand? m_clickHand;
    private Routine? m_coClickHandUpdate;
    private UIRaceSteering? m_steering;
    private float? m_pressX;

    /// <summary>A gallop that ran dry goes on while the button is held.</summary>
    public static bool canGoOn(RaceHorse horse) => horse.GallopStatus != eHorseStatus.Accel
        && horse.getMyHorseStat().gallopGauge >= (horse.trackPosition == RaceHorse.eTrackPosition.Last ? LeastLastGallop : LeastGallop);

    public override void initialize(UIRaceMediator mediator)
    {
        Owner.SetActive(false);
        m_steering = mediator.m_steering;
        m_clickHandDummy.SetParent(mediator.m_gallopHandPosition, keepWorld: false);
        loadClickHand();
    }

    public void setEnable(bool isEnabled)
    {
        Owner.SetActive(isEnabled);
        if (m_clickHand is null)
            return;

        m_coClickHandUpdate?.Stop();
        m_coClickHandUpdate = isEnabled ? StartRoutine(coClickHandUpdate()) : null;
    }

    public void beginCountDownCase() => setEnable(false);

    public void outStartTrackPositionEvent()
    {
        m_gallopType = eGallopGauge.Normal;
        if (!Owner.ActiveSelf)
            setEnable(true);
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (Logx.isActive)
            Logx.trace("----------------onPointerDown");
        m_pressX = pointer.Position.X;
        startUpdate();
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        steer(null);
        stopUpdate();
    }

    public void startUpdate()
    {
        GameMsgHelper.post(new SetGallopStatusMsg(eHorseStatus.Accel));
        if (m_coUpdate is not null)
        {
            // Held already, by pointer and key: that goes on.
            return;
        }

        m_coUpdate = StartRoutine(coUpdate());
    }

    public void stopUpdate()
    {
        if (m_coUpdate is null)
            return;

        Routine update = m_coUpdate;
        m_coUpdate = null;
        GameMsgHelper.post(new SetGallopStatusMsg(eHorseStatus.Normal));
        update.Stop();
    }

    protected override void OnUpdate()
    {
        InputState input = InputState.Current;
        if (m_pressX is { } from)
            steer(input.Pointer.X - from);
        // Not only when it goes down: who holds the key since before the button came, or through a pause, gallops too.
        if (Time.Scale > 0f && m_coUpdate is null && input.IsDown(RaceKeys.Gallop))
            startUpdate();
        else if (input.WasReleased(RaceKeys.Gallop))
            stopUpdate();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // Nobody can let go of a button that is gone.
        steer(null);
        stopUpdate();
    }

    /// <summary>The hand on the button moved aside by so much; null: it let go.</summary>
    private void steer(float? way)
    {
        if (way is null)
            m_pressX = null;
        if (m_steering is not null)
            m_steering.gallopSide = way is { } pixels && MathF.Abs(pixels) > SteerWay ? MathF.Sign(pixels) : 0f;
    }

    private void loadClickHand()
    {
        int most = GameTableHelper.instance.getRow<GameSettingRow>(eTable.GameSettingTable, 1)?.gallopClickShowCount ?? 0;
        if (!GamePlayerPrefsHelper.getInstance().incValue(PlayerPrefsKey.GallopClickShowCount, most))
            return;

        m_clickHand = UIClickHand.create(m_clickHandDummy, m_clickHandDummy.Transform.Position, UIClickHand.eDir.Left, UIClickHand.eMotion.Maintain);
        m_clickHand?.setActive(false);
    }

    private IEnumerator coUpdate()
    {
        while (Time.Scale > 0f)
        {
            GameMsgHelper.post(new SyncGallopGaugeMsg(m_gallopType));
            if (RaceHorseHelper.instance.getMyHorse() is { } horse && canGoOn(horse))
                GameMsgHelper.post(new SetGallopStatusMsg(eHorseStatus.Accel));
            yield return null;
        }

        stopUpdate();
    }

    /// <summary>Points at the button as soon as a gallop is worth it.</summary>
    private IEnumerator coClickHandUpdate()
    {
        bool isShown = false;
        try
        {
            while (true)
            {
                yield return Wait.Seconds(1f);
                bool isWanted = RaceHorseHelper.instance.getMyHorse() is { } horse && horse.getMyHorseStat().gallopGauge >= HintGauge;
                if (isWanted == isShown)
                    continue;

                isShown = isWanted;
                m_clickHand!.setActive(isShown);
            }
        }
        finally
        {
            if (m_clickHand.IsAlive())
                m_clickHand.setActive(false);
        }
    }
}
