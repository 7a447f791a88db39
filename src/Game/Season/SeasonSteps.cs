using Fernhoof.Breeding;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Missions;

namespace Fernhoof.Season;

/// <summary>What the player does counts for the season, whatever topic it belongs to.</summary>
public static class SeasonSteps
{
    /// <summary>What this answer is worth; null for nothing.</summary>
    public static eSeasonPassPoint? findPoint(C2S request, S2C answer) => (request, answer) switch
    {
        (C2S_StartCoolTime { eEvent: eItemEvent.Training }, _) => eSeasonPassPoint.Training,
        (_, S2C_UseItem { addCondition: > 0 }) => eSeasonPassPoint.ConditionItem,
        (_, S2C_Mating { mateFail: false, newHorse: not null }) => eSeasonPassPoint.MateHorse,
        (_, S2C_CompleteMainMission) => eSeasonPassPoint.CompleteMission,
        _ => null,
    };

    extension(GameServer server)
    {
        /// <summary>Calls back only while a season runs.</summary>
        public void requestAddSeasonPassPoint(eSeasonPassPoint pointType, Action<S2C_AddSeasonPassPoint>? callback) =>
            server.requestCallback<S2C_AddSeasonPassPoint>(new C2S_AddSeasonPassPoint { pointType = pointType }, s2c =>
            {
                if (s2c.seasonId > 0)
                    callback?.Invoke(s2c);
            });
    }
}
