/*
 * Checks the tables behind rewards: crown steps, login days, league tickets with their prizes, and
 * the season pass. Check handles the first two itself and then calls Leagues and Seasons. Much
 * depends on the order of rows, as steps, days, prizes, seasons and levels are compared with their
 * neighbours or with a fixed sequence. Failures go to the shared TableCheck, whose Require returns
 * after a failed test, so code that could not go on must leave by itself.
 */
using Fernhoof.Base;
using Fernhoof.Leagues;
using Fernhoof.Rewards;
using Fernhoof.Season;

namespace Fernhoof.Content.Tables.Rules;

/// <summary>Crowns, logins, leagues and the season pass.</summary>
internal static class RewardRules
{
    public static void Check(TableCheck check)
    {
        // Starting from 0 makes the first step need at least one crown.
        int crowns = 0;
        foreach (CrownRewardRow row in check.Rows<CrownRewardRow>(eTable.CrownReward))
        {
            check.Require(row.needCrown > crowns, row, "Each step needs more crowns than the one before.", "needCrown");
            // Moves on even after a failure, so a row is compared with its direct neighbour: in
            // 10, 30, 20, 25 only 20 is reported.
            crowns = row.needCrown;
        }

        foreach (eLoginReward type in Enum.GetValues<eLoginReward>())
        {
            // The sequence must match in length, order and values, so a missing, doubled or eighth
            // day fails. The second argument of Range is a count, not the last day.
            check.Require(check.Table<LoginRewardTable>(eTable.LoginReward).findRows(type).Select(row => row.day).SequenceEqual(Enumerable.Range(1, 7)),
                eTable.LoginReward, $"{type} needs the days 1 to 7 in order.");
        }

        Leagues(check);
        Seasons(check);
    }

    private static void Leagues(TableCheck check)
    {
        LeagueTicketTable tickets = check.Table<LeagueTicketTable>(eTable.LeagueTicketTable);
        // The leagues are listed by hand, so a further league is checked only once it is added
        // here.
        foreach (eLeague league in new[] { eLeague.League1, eLeague.League2, eLeague.League3 })
        {
            LeagueTicketRow? ticket = tickets.findRowByKind(league);
            check.Require(ticket != null, eTable.LeagueTicketTable, $"{league} is missing.");
            if (ticket == null)
                continue;

            // The ticket row, the ticket it makes and its maker are three different items. The
            // first two must be of the right kind and carry the number of this league.
            check.Require(check.HasItem(eItem.League, (int)league, ticket.id), ticket, "The row id must be the league's item.");
            check.Require(
                check.HasItem(eItem.LeagueTicket, (int)league, ticket.makingTicket_Id),
                ticket, "It makes no ticket of this league.", "makingTicket_Id");
            // The generators must have consecutive ids in the order of the leagues. Taking off 1
            // puts the first league on the first generator: 20, then 21 and 22.
            check.Require(
                ticket.makerItem_Id == (int)eFreeItem.league1Generator + (int)league - 1,
                ticket, "The makers are the items 20 to 22.", "makerItem_Id");

            List<LeagueRewardRow> prizes = check.Table<LeagueRewardTable>(eTable.LeagueRewardTable).findRowByLeagueId(ticket.id);
            // The count is tested first because reading the last prize of an empty list would
            // throw.
            check.Require(
                prizes.Count > 0 && prizes[^1].rankMax == -1,
                eTable.LeagueRewardTable, $"League {ticket.id} needs prizes, the last one for all further places (-1).");
        }
    }

    /// <summary>
    /// Probes the calendar through isInDate and the end ticks, going from the newest season at
    /// index 0 back to the oldest. Level and point checks follow.
    /// </summary>
    private static void Seasons(TableCheck check)
    {
        // The last day of a season belongs to the next one, which must therefore stand before it.
        IReadOnlyList<SeasonPassScheduleRow> seasons = check.Rows<SeasonPassScheduleRow>(eTable.SeasonPassSchedule);
        // Nothing can be reckoned from a day at the very beginning or end of the calendar.
        SeasonPassScheduleRow[] odd = [.. seasons.Where(static season => !IsOfThisCentury(season.startDate) || !IsOfThisCentury(new(season.endTick)))];
        // When both dates are out of range, the label names startDate.
        foreach (SeasonPassScheduleRow season in odd)
            check.Require(false, season, "The season must begin and end in this century.", IsOfThisCentury(season.startDate) ? "endDate" : "startDate");
        // Leaves out all that follows, the pass rewards and points too, so their problems show
        // only once the dates are in range.
        if (odd.Length > 0)
            return;

        PassRewardTable rewards = check.Table<PassRewardTable>(eTable.PassReward);
        int years = check.Table<SeasonPassScheduleTable>(eTable.SeasonPassSchedule).years;
        // The newest season must end exactly the given number of years after the oldest began. If
        // the oldest of four starts on 1 March 2024 and years is 1, the first row must end on 1
        // March 2025 and have id 4.
        check.Require(
            seasons.Count > 0 && seasons[0].endTick == seasons[^1].startDate.AddYears(years).Ticks && seasons[0].id == seasons.Count,
            eTable.SeasonPassSchedule, "The seasons come again after the newest: they must cover whole years, with ids from 1 on.");
        for (int i = 0; i < seasons.Count; i++)
        {
            DateTime end = new(seasons[i].endTick);
            // Looks one day to either side of the end. For an end on 10 May, this season must hold
            // 9 May but not 11 May, and the newer season must hold 10 May but not 9 May, which
            // leaves neither gap nor overlap.
            check.Require(
                !seasons[i].isInDate(end.AddDays(1)) && seasons[i].isInDate(end.AddDays(-1)),
                seasons[i], "The season must end after it has begun.", "endDate");
            check.Require(
                i == 0 || (seasons[i - 1].isInDate(end) && !seasons[i - 1].isInDate(end.AddDays(-1))),
                seasons[i], "The season before it in the file must begin on the day on which this one ends.", "endDate");

            List<PassRewardRow> levels = rewards.findRowsBySeasonId(seasons[i].id);
            check.Require(levels.Count > 0, seasons[i], "The season has no rewards.");
            for (int level = 0; level < levels.Count; level++)
            {
                bool isLast = level == levels.Count - 1;
                PassRewardRow row = levels[level];
                // For rows 101, 102 and 103 the levels are 1, 2 and 3, and nextId is 102, 103 and
                // 0. The test for the last level also keeps the index within the list.
                check.Require(
                    row.passLevel == level + 1 && row.nextId == (isLast ? 0 : levels[level + 1].id),
                    row, "Levels count from 1, and each names the row of the next one, the last one 0.", "nextId");
                // Reads from left to right as (needPassExp == 0) == isLast, so it fails both for a
                // last level that needs experience and for an earlier one that needs none.
                check.Require(row.needPassExp == 0 == isLast, row, "Only the last level needs no experience (0).", "needPassExp");
            }
        }

        foreach (PassRewardRow row in check.Rows<PassRewardRow>(eTable.PassReward))
        {
            foreach (int itemId in new[] { row.freeRewardId, row.premiumRewardId })
            {
                // An id without an item gives null, which differs from Horse and passes;
                // ReferenceRules reports such ids.
                check.Require(check.Find<ItemRow>(eTable.Item, itemId)?.parentsType != (int)eItem.Horse || check.Find<PassRewardHorseRow>(eTable.PassRewardHorse, itemId) != null,
                    row, $"The horse {itemId} needs a row in the pass horse table.");
            }
        }

        foreach (eSeasonPassPoint point in Enum.GetValues<eSeasonPassPoint>())
            check.Require(
                check.Table<PassGetPointTable>(eTable.PassGetPoint).findRow(point) != null,
                eTable.PassGetPoint, $"{point} is missing.");
    }

    private static bool IsOfThisCentury(DateTime day) => day.Year is >= 2000 and < 2100;
}
