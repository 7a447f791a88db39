using System.Collections;
using Fernhoof.Missions;

namespace Fernhoof.Races;

/// <summary>Two pages: the horse, and for the first three places a bonus that costs a short break.</summary>
public partial class UIHorseProfileResultScrollView : Component
{
    private const float BonusDelay = 3f;
    private const int BonusPage = 1;

    private UIRaceResultAdsReward m_adsReward = null!;
    private PagedView m_scrollSnap = null!;
    private SceneObject m_buttons = null!;
    private Routine? m_coChangeAdsReward;

    public void initialize(int raceId)
    {
        int ranking = RaceHorseHelper.instance.findMyHorseFinalRanking();
        m_adsReward.initialize(raceId, ranking);
        bool isTutorial = UITutorialManager.orNull is { } tutorial && tutorial.isCurTutorialStatus(eTutorialType.Farm);
        bool isBonus = !isTutorial && !RaceCourse.isLeagueCheer && ranking <= 3;
        if (isBonus && ranking is 2 or 3)
            m_coChangeAdsReward = StartRoutine(coChangeAdsReward());
        else if (isBonus && ranking == 1)
            m_scrollSnap.show(BonusPage);
        // Further back, and in a race of honour, there is no bonus, and so no second page.
        setEnableScroll(isBonus);
    }

    /// <summary>The player turns the page himself.</summary>
    public void onSelectionChangeStartEvent() => stopChangeAdsReward();

    public void stopChangeAdsReward()
    {
        m_coChangeAdsReward?.Stop();
        m_coChangeAdsReward = null;
    }

    private void setEnableScroll(bool isEnabled)
    {
        m_buttons.SetActive(isEnabled);
        m_scrollSnap.canDrag = isEnabled;
    }

    private IEnumerator coChangeAdsReward()
    {
        yield return Wait.Seconds(BonusDelay);
        m_coChangeAdsReward = null;
        m_scrollSnap.change(BonusPage);
    }
}
