/*
 * Looks up the levels of injury and stamina for the track and weather of the race, then shows both
 * chips after a second.
 */
using System.Collections;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>How dangerous and how tiring the track is today.</summary>
public partial class UITrackStatusRate : Component
{
    private SceneObject? m_objInjury;
    private SceneObject? m_objStamina;
    private Image? m_injuryRate;
    private Image? m_staminaRate;

    public void setStatRateInfo()
    {
        // Without course data or a fitting row the old level icons stay, and the chips are shown
        // all the same.
        if (RaceCourse.data is { } data && GameTableHelper.instance.getTable<RaceStatusTable>(eTable.RaceStatusTable)
            .findRaceStatusRows((int)data.trackStatus, (int)data.weatherStatus) is { } row)
        {
            if (m_injuryRate is not null)
                m_injuryRate.Sprite = GameResourceHelper.getInstance().getSprite(row.injuryIcon);
            if (m_staminaRate is not null)
                m_staminaRate.Sprite = GameResourceHelper.getInstance().getSprite(row.staminaIcon);
        }

        StartRoutine(coShow());
    }

    /// <summary>
    /// The icons are set before this wait begins, so the chips don't change as they appear.
    /// </summary>
    private IEnumerator coShow()
    {
        yield return Wait.Seconds(1f);
        m_objInjury?.SetActive(true);
        m_objStamina?.SetActive(true);
    }
}
