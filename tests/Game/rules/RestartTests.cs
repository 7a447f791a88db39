/*
 * Plays one fixed list of requests twice from the same seed, once straight through and once with a
 * restart before each request and after the last, and compares the final snapshots as text.
 * Whatever a restart loses or changes shows up as a difference. Uuids differ between runs, so play
 * swaps each for a number before the texts are compared.
 */
using System.Text.RegularExpressions;
using MurvexHelper;

namespace Fernhoof.Tests.Game.rules;

/// <summary>During play several databases hold one and the same record; the store holds a copy for each of them.</summary>
public partial class RestartTests
{
    /// <summary>
    /// Each entry is a function because its ids are looked up only when its turn comes, in the game
    /// as it then stands. Order counts: the requests that need the stallion stand before the one
    /// that sells it.
    /// </summary>
    private static readonly Func<RulesGame, C2S>[] m_session =
    [
        _ => new C2S_refreshMission(),
        _ => new C2S_GetHorseList(),
        game => new C2S_UpgradeItem { buildingUuid = findStable(game).uuid, value = 1 },
        game => new C2S_SetCurItem { row = findBridle(game).id },
        game => new C2S_Mating { maleUuid = findStallion(game).uuid, femaleUuid = game.horse.uuid },
        game => new C2S_AddHorseCondition { horseUuid = findStallion(game).uuid, eEvent = eItemEvent.Condition, value = 5f },
        game => new C2S_RaceEnter { raceId = 101, eMode = eRaceMode.Normal },
        game => new C2S_RaceStart { raceId = 101, myHorseUuid = game.horse.uuid, eMode = eRaceMode.Normal },
        game => new C2S_ReceiveRaceResultReward { raceId = 101, myHorseRanking = 1, horseUuid = game.horse.uuid, eMode = eRaceMode.Normal },
        game => new C2S_ProgressMission { missionType = eMission.AnyRace },
        game => new C2S_CompleteMainMission { missionId = game.db<UserDB>(eDB.User).getPossibleCompleteMissions()[0] },
        game => new C2S_SellHorse { horseUuid = findStallion(game).uuid },
        _ => new C2S_GetHorseList(),
    ];

    [Test]
    public void aSessionEndsAlikeWhenTheGameIsRestartedAfterEveryRequest() =>
        Assert.That(play(isRestarting: true), Is.EqualTo(play(isRestarting: false)));

    private static string play(bool isRestarting)
    {
        using var game = RulesGame.started(seed: 3);
        game.db<ItemDB>(eDB.Item).addCurrency(eCurrency.Gold, 1_000_000);
        foreach (var request in m_session)
        {
            // Both runs move the clock by the same steps, so time cannot make them differ.
            game.clock.Advance(TimeSpan.FromMinutes(10));
            if (isRestarting)
                game.restart();
            C2S c2s = request(game);
            Assert.That(game.ask<S2C>(c2s), Is.Not.Null, $"{c2s}: {game.lastError}");
        }

        // Without this restart, the effects of the last request would never have to come back from
        // the store.
        if (isRestarting)
            game.restart();
        var seen = new Dictionary<string, int>();
        return Uuid().Replace(game.snapshot(), match =>
        {
            // A uuid gets its number at first sight and keeps it, so A, B, A becomes #0, #1, #0.
            seen.TryAdd(match.Value, seen.Count);
            return $"#{seen[match.Value]}";
        });
    }

    private static LocalBuilding findStable(RulesGame game) =>
        game.db<FarmDB>(eDB.Farm).farms.findBuildingWithType((int)eFarmHouse.HorseHouse)!;

    private static LocalBaseItem findBridle(RulesGame game) => game.db<ItemDB>(eDB.Item).find((int)eItem.Equip, (int)eEquip.Head)!;

    private static LocalMyHorse findStallion(RulesGame game) =>
        game.db<HorseDB>(eDB.Horse).find(eHorseBio.Adult).Find(horse => horse.gender == eGender.Male && !horse.isOfferedInShop())!;

    // Every run makes new ones; what they connect is the same.
    [GeneratedRegex("[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}")]
    private static partial Regex Uuid();
}
