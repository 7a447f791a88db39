/*
 * Turns a tap into charge for the gallop gauge, in the count-down and in the run. clickTab picks
 * the path by the status it is given, and both paths end in judge, which stops the ring, reads its
 * size as a result and shows it. A miss retires the ring at once; a hit starts a routine that may
 * wait for a particle to reach the gauge before the charge is added and the ring fades. The rings
 * themselves are loaded and dropped by the mediator's count-down methods.
 */
using System.Collections;
using System.Numerics;
using Fernhoof.Client;

namespace Fernhoof.Races;

// The taps of who rides himself: rings, their judgement, and what a hit adds to the gallop gauge.
public partial class UIRaceMediator
{
    /// <summary>The next ring of the count-down.</summary>
    public void countDown()
    {
        if (!isManual)
            return;

        if (m_tab is not null)
            m_tab.isEnableTab = true;
        // No callback is needed: a ring that nobody taps lowers its own count at the end of its
        // routine, through setPinDisable.
        m_startTabBar.OrNull()?.movePin(null);
    }

    /// <summary>The player tapped.</summary>
    public void clickTab(UIRaceTab.eStatus status)
    {
        switch (status)
        {
            case UIRaceTab.eStatus.CountDown:
                clickTabCountDown();
                break;
            case UIRaceTab.eStatus.Run:
                clickTabRun();
                break;
        }
    }

    public void clickTabCountDown()
    {
        if (m_startTabBar.OrNull() is { } ring)
            judge(ring, null, static (row, region) => row.getStartChargeCount(region));
    }

    /// <summary>
    /// The run adds the preference position charge to the table's value; the count-down takes the
    /// table's value alone.
    /// </summary>
    public void clickTabRun()
    {
        if (m_runTabBar.OrNull() is { } ring)
            judge(ring, runTabBarDecisionCallback, static (row, region) => row.getRunChargeCount(region) + RaceHorseHelper.instance.getPreferencePositionCharge());
    }

    /// <summary>The player's horse passed a mark of the track.</summary>
    public void outStartTrackPositionEvent()
    {
        if (!isManual)
            return;

        m_gallop?.outStartTrackPositionEvent();
        m_tab?.outStartTrackPosition();
        if (m_isTutorial)
            loadTutorialObject(114, eResource.UITutorial_114);
    }

    /// <summary>No further mark comes.</summary>
    public void inLastTrackPositionEvent()
    {
        if (!isManual)
            return;

        m_gallopGaugeGroup?.inLastTrackPositionEvent();
        m_runTabBar?.inLastTrackPosition();
        m_tab?.inLastTrackPosition();
    }

    /// <summary>The player's horse comes to the place of its next tap.</summary>
    public void moveRaceTab()
    {
        if (m_tab is { Owner.ActiveInHierarchy: true })
            m_tab.startCoRunUpdate();
    }

    public void activeRunTab()
    {
        m_runTabBar?.movePin(runTabBarDecisionCallback);
        if (!m_isTutorial)
            return;

        loadTutorialObject(115, eResource.UITutorial_115);
        loadTutorialObject(119, eResource.UITutorial_119);
    }

    /// <summary>
    /// Serves a tapped ring through judge and is also handed to movePin, for the ring that nobody
    /// taps. The region is ignored, as the guide goes whatever the result.
    /// </summary>
    public void runTabBarDecisionCallback(eRaceTabRegion region) => setActiveRaceTargetGuide(isActive: false, isToggleRaceInfo: true);

    private void judge(UIRaceTabCircle ring, Action<eRaceTabRegion>? callback, Func<RaceSettingRow, eRaceTabRegion, int> getCharge)
    {
        // stopPin clears the routine that isMovingPin looks at, so a second quick tap on the same
        // ring ends here and cannot charge twice.
        if (!ring.isMovingPin)
            return;

        // Stopping comes before reading: the ring keeps its present scale, and the routine that
        // would report a miss at the end no longer runs.
        ring.stopPin();
        eRaceTabRegion region = ring.getResultAndSetDecision();
        ring.setDecision(region, callback);
        if (region == eRaceTabRegion.Miss)
        {
            ring.setPinDisable(region);
            ring.setCenterDiable();
            return;
        }

        ring.setEnableEffect(true);
        CoroutineHelper.instance.StartRoutine(coCreateGallopThrowParticle(ring.Transform.Position, region, () =>
        {
            if (GameTableHelper.instance.getRow<RaceSettingRow>(eTable.RaceSettings, 1) is { } row)
            {
                float gauge = RaceHorseHelper.instance.setMyHorseGallop(getCharge(row, region));
                GameMsgHelper.post(new ChargeGallopGaugeMsg(eGallopGauge.Normal, gauge));
            }

            // The charge is already added here, so a ring that went away during the flight still
            // pays; just its fading and its count are skipped.
            if (!ring.IsAlive())
                return;

            ring.setPinDisable(region);
            ring.setCenterDiable();
        }));
    }

    /// <summary>Carries a charge to the gauge; who watches has it at once.</summary>
    private IEnumerator coCreateGallopThrowParticle(Vector3 startPosition, eRaceTabRegion region, Action arriveCallback)
    {
        bool hasArrived = false;
        // Without a flight the attempt counts all the same.
        if (isManual && m_gallopGaugeGroup?.get<UIRaceNormalGallopGauge>(eGallopGauge.Normal) is { } gauge
            && UIRaceGallopThrowParticle.create(startPosition, gauge.raceStatePosition, region, () => hasArrived = true) is not null)
        {
            yield return Wait.Until(() => hasArrived);
            // If the gauge has gone during the flight, the routine ends without arriveCallback, so
            // no charge is posted.
            if (!gauge.IsAlive())
                yield break;
            gauge.playRaceStateScale();
        }

        arriveCallback();
    }
}
