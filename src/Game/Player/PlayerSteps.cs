/*
 * Sends the player's day, level and edition requests and applies what comes back. The login step
 * works on its answer at once and returns it, while the level step does its work in a callback
 * when the answer arrives. findExp only works out an amount from a request and its answer; it adds
 * nothing to the player itself.
 */
using Fernhoof.Breeding;
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Season;
using Fernhoof.Services;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Player;

/// <summary>Days and levels of the player.</summary>
public static class PlayerSteps
{
    /// <summary>The experience that an answer brings.</summary>
    public static int findExp(C2S request, S2C answer) => (request, answer) switch
    {
        (_, S2C_Mating { mateFail: false, newHorse: not null } mating) => mating.exp,
        (C2S_CompleteMainMission done, _) => GameTableHelper.instance.getRow<MainMissionRow>(eTable.MainMission, done.missionId)?.getExp ?? 0,
        _ => 0,
    };

    extension(GameServer server)
    {
        /// <summary>Begins the day: gifts, calls, work and the season are renewed when their time has come.</summary>
        public S2C_Login requestLogin()
        {
            var s2c = server.request<S2C_Login>(new C2S_Login());
            // The pattern also catches a null answer. A failed login leaves here, so the day is
            // not begun and no play money or season point is given.
            if (s2c is not { isSuccess: true })
                return s2c;

            server.beginDay();
            PlayMoney.addForToday();
            if (s2c.isNextDayLogin)
                server.requestAddSeasonPassPoint(eSeasonPassPoint.LoginGame, null);
            return s2c;
        }

        public void requestGetIsShowCorvantaSteam(Action<bool> callback) =>
            server.requestCallback<S2C_GetIsShowCorvantaSteam>(new C2S_GetIsShowCorvantaSteam(), s2c => callback(s2c.isShowCorvantaSteam));

        public void requestSetIsShowCorvantaSteam() => server.requestCallback<S2C_SetIsShowCorvantaSteam>(new C2S_SetIsShowCorvantaSteam(), null);
    }

    extension(FarmHorseController farm)
    {
        /// <summary>Adds experience, and celebrates a new level.</summary>
        public void requestSetUserLevel(int exp) =>
            farm.askLater<S2C_SetUserLevel>(new C2S_SetUserLevel { userLevel = new LevelExp { exp = exp } }, answer =>
            {
                // Stored before the message goes out, so that whoever handles it and reads the
                // farm finds the new level.
                farm.userLevel = answer.nowUserLevel;
                GameMsgHelper.post(new SetUserLevelMsg(farm.userLevel));
                // From level 4 to 4 only the message is sent; from 4 to 6 one window opens, for
                // level 6.
                if (farm.userLevel.level == answer.prevUserLevel.level)
                    return;

                windows.openLevelUpWindow(answer.gold, answer.gem, farm.userLevel.level, answer.farmHorse);
                tellAll(eMessageUI.UserLevelUp, farm.userLevel.level);
            });
    }
}
