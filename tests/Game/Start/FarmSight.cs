using Engine.Objects;
using Engine.Timing;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Leagues;
using Fernhoof.Scenes;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>Whether what is seen and heard is so. While coins fly, the screen may be behind.</summary>
internal static class FarmSight
{
    /// <param name="world">Where the screen is.</param>
    /// <param name="isBareFarm">Nothing lies over the farm: now all that has waited for the player begins.</param>
    public static IEnumerable<string> findFaults(World world, bool isBareFarm)
    {
        ItemDB items = LocalServer.instance.getDB<ItemDB>(nameof(eDB.Item));
        foreach (UICurrencyValue counter in world.FindComponents<UICurrencyValue>().Where(static counter => counter.Owner.ActiveInHierarchy))
        {
            // The roulette counts its own stakes.
            if (counter.id is not (eCurrencyValueId.SpinGold or eCurrencyValueId.SpinGem) && counter.value != (items.findCurrency(counter.currencyType)?.count ?? 0))
                yield return $"{counter.id} shows another amount than there is";
        }

        if (WorldScene.instance() is not IRaceWorld && GameSoundHelper.getInstance().isPlaying((int)eSfxId.Horse_Galloping_01))
            yield return "the hooves of a race are heard elsewhere";

        if (!isBareFarm)
            yield break;

        foreach (UINotification badge in world.FindComponents<UINotification>().Where(static badge => badge.Owner.ActiveInHierarchy))
        {
            bool wasLit = badge.isActive();
            badge.refresh();
            if (badge.isActive() != wasLit)
                yield return $"the badge of {string.Join(", ", badge.m_types)} is {(wasLit ? "lit for nothing" : "dark")}";
            badge.setActive(wasLit);
        }

        if (GameServer.getInstance().isNewDay)
            yield return "the new day does not begin";
        foreach (LocalLeague league in LocalServer.instance.getDB<LeagueDB>(nameof(eDB.League)).leagues.leagues)
        {
            // Between two seasons the next one begins when the player looks.
            if (LeagueService.current.findLeagueData((eLeague)league.leagueType) is { o: not 0 } data && LeagueRules.findSeasonEnd(data) < Clock.Current.Now.Ticks)
                yield return $"the season of league {league.leagueType} does not end";
        }
    }
}
