/*
 * Shows what a place in a race earns on top and hands it out after an ad. initialize keeps race
 * and ranking, which fill the texts and later go into the request. A tap runs the ad, its success
 * sends the request, and the answer updates level, gems and button. The amounts shown come from
 * the race table, those granted from the server.
 */
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>A bonus for the first three places, for a short break. It can be had once.</summary>
public partial class UIRaceResultAdsReward : Component
{
    private Label m_title = null!;
    private SceneObject m_gemIcon = null!;
    private Label m_gemValue = null!;
    private Label m_expValue = null!;
    private UIInteractableButton m_showAd = null!;
    private UITop m_top = null!;
    private int m_raceId;
    private int m_ranking;

    public void initialize(int raceId, int ranking)
    {
        m_raceId = raceId;
        m_ranking = ranking;
        setTitle();
        setValue();
    }

    public void onShowAds() => GameAdHelper.getInstance().showReward(isSuccess =>
    {
        // The ad can outlast this page, so its end counts only while the component lives.
        if (isSuccess && this.IsAlive())
            requestReward();
    });

    private void setTitle()
    {
        string[] codes = ["system_1st_reward", "system_2nd_reward", "system_3rd_reward"];
        // Ranking 2 reads codes[1]; a ranking outside 1 to 3 leaves the title as it is.
        if (m_ranking >= 1 && m_ranking <= codes.Length)
            m_title.Text = StringHelper.get(codes[m_ranking - 1]);
    }

    private void setValue()
    {
        // Without a row the call is skipped and both texts read "+0".
        int gem = 0, exp = 0;
        GameTableHelper.instance.getRow<RaceRow>(eTable.Race, m_raceId)?.getAdsReward(m_ranking, out gem, out exp);
        m_gemValue.Text = string.Create(CultureInfo.CurrentCulture, $"+{gem:N0}");
        m_expValue.Text = string.Create(CultureInfo.CurrentCulture, $"+{exp:N0}");
        // The parent is the whole box, so icon and number vanish together.
        m_expValue.Owner.Parent!.SetActive(GameServer.getInstance().canGainExp());
    }

    private void requestReward()
    {
        var ask = new C2S_ReceiveRaceResultAdsReward { raceId = m_raceId, ranking = m_ranking };
        GameServer.getInstance().requestCallback<S2C_ReceiveRaceResultAdsReward>(ask, s2c =>
        {
            // Locked only by the answer: an ad without success leaves the button usable.
            m_showAd.setInteractable(false);
            m_top.setLevel(s2c.nowUserLevel);
            if (s2c.prevUserLevel.level != s2c.nowUserLevel.level)
                GameUIHelper.getInstance().openLevelUpWindow(s2c.gold, s2c.gem, s2c.nowUserLevel.level, s2c.farmHorse);
            if (s2c.gem is not null)
                GameMsgHelper.post(new SetCurrencyItemMsg(eCurrencyValueId.MainGem, s2c.gem, m_gemIcon, true));
            GameMsgHelper.post(new ToastMsg(StringHelper.get("system_buy_cash", StringHelper.getCommaInt(s2c.addGem)), true));
            // Other rankings give null, and nothing is logged.
            eAnalystics? name = m_ranking switch
            {
                1 => eAnalystics.Ads_Race_1st,
                2 => eAnalystics.Ads_Race_2nd,
                3 => eAnalystics.Ads_Race_3rd,
                _ => null,
            };
            if (name is { } place)
                FirebaseAnalytics.logAdsEvent(place);
        });
    }
}
