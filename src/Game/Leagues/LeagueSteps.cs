using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Online;
using Fernhoof.Races;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Leagues;

/// <summary>When leagues open, and who runs in them.</summary>
public static class LeagueSteps
{
    extension(GameServer gameServer)
    {
        /// <summary>After a sign-in to the games service. The player has his name from here on.</summary>
        public void requestLeagueLogin(Action<S2C_LeagueLogin>? callback = null)
        {
            eSocialMedia media = SocialHelper.getGoogleOrAppleMediaType();
            var request = new C2S_LeagueLogin { mediaType = media, auth = SocialHelper.instance.getAuth(media) ?? "" };
            gameServer.requestCallback<S2C_LeagueLogin>(request, answer =>
            {
                GameMsgHelper.post(new RefreshUserNameMsg());
                refreshBadges(eNotification.League);
                callback?.Invoke(answer);
            });
        }

        /// <summary>
        /// Lets a player who is signed in sign in once more. Only then the service tells which season was the last, and what has
        /// been sent to him since. Calls back in any case.
        /// </summary>
        public void renewLeagueLogin(Action done)
        {
            if (PlayFabHelper.Instance.IsLoggedOnPlayFab)
                gameServer.requestLeagueLogin(_ => done());
            else
                done();
        }
    }

    extension(FarmHorseController farm)
    {
        /// <summary>Reads when a league opens or closes; the league's window lifts the wait when it has taken that over.</summary>
        public void requestLeagueTime(Component asker, eLeague leagueType, float waitTime, Action<eItemEvent, object?>? cbReturn)
        {
            GameMsgHelper.post(SetActiveSceneWaitMsg.lay(asker));
            farm.askLater<S2C_GetLeagueTime>(new C2S_GetLeagueTime { leagueType = leagueType, waitTime = waitTime }, answer =>
            {
                if (ItemHelper.instance.findItem(answer.league?.uuid) is not LocalLeague league)
                {
                    GameMsgHelper.post(SetActiveSceneWaitMsg.lift());
                    return;
                }

                // Between two seasons that is the start of the next one: who waits for it sees it come.
                bool isChangeAhead = PlayFabHelper.Instance.findLeagueData(leagueType) is { } data && TimeHelper.isCoolTime(LeagueRules.findSeasonEnd(data));
                if (isChangeAhead && GameCoolTimeHelper.getInstance().findCoolTime(league.uuid, (int)eItemEvent.Opening) is null)
                    server.requestStartHorseEvent(league.uuid, "", eItemEvent.Opening, cbReturn);
                else if (cbReturn is not null)
                    cbReturn(eItemEvent.None, league.uuid);
                else
                    GameMsgHelper.post(SetActiveSceneWaitMsg.lift());
            });
        }

        public void requestGetLeaguePlayers(int raceId, int player, int version, Action? cb)
        {
            var tables = GameTableHelper.instance;
            if (tables.getRow<RaceRow>(eTable.Race, raceId) is not { } race || tables.getRow<ItemRow>(eTable.Item, race.ticketId) is not { } ticket)
                return;

            GameMsgHelper.post(SetActiveSceneWaitMsg.lay(farm));
            var request = new C2S_GetLeaderBoard
            {
                maxResultsCount = player,
                version = version,
                eLeagueType = (eLeague)ticket.childType,
                currency = eCurrency.Gem,
            };
            farm.askLater<S2C_GetLeaderBoard>(request, _ =>
            {
                GameMsgHelper.post(SetActiveSceneWaitMsg.lift());
                cb?.Invoke();
            });
        }
    }
}
