using System.Collections;
using Engine.Input;
using Fernhoof.Client;

namespace Fernhoof.Races;

/// <summary>The whole screen behind the buttons: a tap anywhere is judged by the ring that shrinks at that moment.</summary>
public partial class UIRaceTab : UIRaceObject, IPointerDown
{
    private const float ArmingTime = 0.2f;

    private bool m_isEnableTab;
    private eStatus m_status;
    private Routine? m_coRunUpdate;

    public enum eStatus
    {
        None,
        CountDown,
        Run,
    }

    /// <summary>The next tap counts; it is the only one until this is set again.</summary>
    public bool isEnableTab
    {
        get => m_isEnableTab;
        set => m_isEnableTab = value;
    }

    public eStatus status
    {
        get => m_status;
        set => m_status = value;
    }

    public void OnPointerDown(PointerEvent pointer) => onPointerDown();

    public void onPointerDown()
    {
        if (!m_isEnableTab)
            return;

        m_isEnableTab = false;
        GameMsgHelper.post(new setRaceTab(m_status));
    }

    public void setEnable(bool isEnabled) => Owner.SetActive(isEnabled);

    public void beginCountDownCase()
    {
        setEnable(true);
        m_isEnableTab = false;
        m_status = eStatus.CountDown;
    }

    public void outStartTrackPosition() => setEnable(true);

    public void inLastTrackPosition()
    {
        m_coRunUpdate?.Stop();
        setEnable(false);
    }

    /// <summary>The next ring of the run comes in a moment.</summary>
    public void startCoRunUpdate()
    {
        m_coRunUpdate?.Stop();
        m_coRunUpdate = StartRoutine(coRunUpdate());
    }

    protected override void OnUpdate()
    {
        if (Time.Scale > 0f && InputState.Current.WasPressed(RaceKeys.Tap))
            onPointerDown();
    }

    private IEnumerator coRunUpdate()
    {
        yield return Wait.Seconds(ArmingTime);
        m_isEnableTab = true;
        GameMsgHelper.post(new setActiveRunTab());
    }
}
