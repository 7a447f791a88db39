/*
 * Publishes the player's horses and reads those of others, in two forms. SetPlayerData stores a
 * compact PlayerData record for each league, which GetPlayerData reads and LeagueHorses turns into
 * an opponent. SetPlayerObject sends a dictionary with spelled-out keys as the profile object
 * HorseData. Both forms start from HorseStats.getCurrent, add the buffs of what is worn and sort
 * the gear by parentsType and childType. What is worn comes from a C2S_GetCurItem request, and
 * when that fails nothing is published.
 */
using System.Globalization;
using System.Text.Json;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Online;
using Fernhoof.Races;

namespace Fernhoof.Leagues;

/// <summary>League races are run against the horses that other players have published.</summary>
public static class PublishedHorses
{
    extension(PlayFabHelper online)
    {
        public void SetPlayerData(eLeague leagueType, LocalMyHorse localHorse)
        {
            // Without a record nothing is sent, and the one published before stays.
            if (describe(localHorse) is not { } record)
                return;

            // Must be public, because other players read it through GetPlayerData to race against
            // it.
            online.call(reply => online.backend.updateUserData(
                new Dictionary<string, string> { [findHorseKey(leagueType)] = RecordSerializer.ToJson(record) }, isPublic: true, reply));
        }

        /// <summary>Another player's league horse; none when they have published none, or it makes no sense.</summary>
        public void GetPlayerData(eLeague leagueType, string userId, Action<PlayerData?> resultCallbackLocal, Action<PlayFabError>? errorCallbackLocal) =>
            online.call<string>(
                reply => online.backend.getUserData(userId, findHorseKey(leagueType), reply),
                text => resultCallbackLocal(LeagueCalendar.read<PlayerData>(text)),
                errorCallbackLocal);

        /// <summary>Publishes the horse that the player has chosen on the farm, as it would race now.</summary>
        public void SetPlayerObject()
        {
            var answer = LocalServer.instance.request<S2C_GetCurItem>(new C2S_GetCurItem());
            FarmHorseController farm = FarmHorseController.getInstance();
            if (answer is not { isSuccess: true } || ItemHelper.instance.findSelectHorseByUuid(farm.curHorseUuid) is not { } horse)
                return;

            // Worked out from the same item list that describe gets, so buffs and gear match.
            // Without a list of buffs the stats go out unraised.
            var buffs = farm.getBuffList(0, null, answer.itemList, eRaceMode.Normal) ?? [];
            string record = JsonSerializer.Serialize(describe(horse, answer.itemList, buffs));
            online.call<ProfileVersion>(reply => online.backend.setObject(online.myEntityID, online.myEntityType, "HorseData", record, reply),
                profile => Log.Trace(string.Create(CultureInfo.InvariantCulture, $"Profile version {profile.Number}")));
        }
    }

    /// <summary>A horse as it would race in a league now; none when the farm does not tell what it wears.</summary>
    public static PlayerData? describe(LocalMyHorse horse) =>
        LocalServer.instance.request<S2C_GetCurItem>(new C2S_GetCurItem { eMode = eRaceMode.League }) is { isSuccess: true } equip
            ? createPlayerData(horse, equip.itemList, requestGetCurItemBuff(eRaceMode.League))
            : null;

    /// <summary>The horse that the player raced last in a league. None when it has left the farm, or before his first race there.</summary>
    public static LocalMyHorse? findRaced(eLeague league) => PreferenceStore.Current.GetString(league.ToString(), "") is { Length: > 0 } uuid
        ? LocalServer.instance.getDB<HorseDB>(nameof(eDB.Horse)).findHorse(uuid)
        : null;

    /// <summary>
    /// No answer counts as no buffs, so the horse is still published with its plain stats. A failed
    /// request for the gear itself gives no record at all.
    /// </summary>
    private static Dictionary<eBuff, float> requestGetCurItemBuff(eRaceMode eMode) =>
        LocalServer.instance.request<S2C_GetCurItemEffect>(new C2S_GetCurItemEffect { eMode = eMode })?.buffDictionary ?? [];

    /// <summary>
    /// LeagueHorses reads these fields back in create, readStat and createEquips, so a change of
    /// meaning here needs the same change there.
    /// </summary>
    private static PlayerData createPlayerData(LocalMyHorse horse, List<LocalBaseItem> equips, Dictionary<eBuff, float> buffs)
    {
        RaceHorseStat stat = HorseStats.getCurrent(horse);
        var record = new PlayerData
        {
            i = horse.id,
            s = publish(stat.speed, eBuff.StatusSpeed),
            a = publish(stat.acceleration, eBuff.StatusAccel),
            g = publish(stat.gallop, eBuff.StatusGallop),
            e = publish(stat.endurance, eBuff.StatusEndurance),
            l = publish(stat.balance, eBuff.StatusConner),
            p = (int)horse.preferencePosition,
            t = (int)horse.preferTrack,
            b = (int)horse.grade,
        };
        // Each place holds one item; if two share it, the later one in the list stays.
        foreach (var equip in equips)
            addEquip(record, equip);

        return record;

        // Adds the buff, then rounds to three places: 71.3 with a buff of 0.0125 is 72.19125 and
        // goes out as 72.191. Going through decimal drops the stray digits that a float shows when
        // widened straight to double.
        double publish(float value, eBuff buff) =>
            (double)Math.Round((decimal)addBuff(value, buff, buffs), 3);
    }

    /// <summary>
    /// A buff is a share of the value: 80 with 0.05 gives 84. One that is missing counts as 0 and
    /// leaves the value as it is.
    /// </summary>
    private static float addBuff(float value, eBuff buff, Dictionary<eBuff, float> buffs) => value + value * buffs.GetValueOrDefault(buff);

    private static void addEquip(PlayerData record, LocalBaseItem equip)
    {
        // For an Npc the child type doesn't matter. Gear that matches no case is left out.
        switch ((eItem)equip.parentsType, (eEquip)equip.childType)
        {
            case (eItem.Npc, _):
                (record.j, record.v) = (equip.id, equip.level);
                break;
            case (eItem.Equip, eEquip.Head):
                (record.h, record.z) = (equip.id, equip.level);
                break;
            case (eItem.Equip, eEquip.Saddle):
                (record.d, record.x) = (equip.id, equip.level);
                break;
            case (eItem.Equip, eEquip.Knee):
                (record.k, record.c) = (equip.id, equip.level);
                break;
            case (eItem.Equip, eEquip.Shoes):
                // Only the id is kept; createEquips gives shoes level 1 when it reads the record.
                record.o = equip.id;
                break;
        }
    }

    /// <summary>
    /// Shared by writing and reading, for example Horse_League1. With a key for each league, a
    /// player can have a different horse in each, and a new one replaces only that league's record.
    /// </summary>
    private static string findHorseKey(eLeague leagueType) => "Horse_" + leagueType;

    /// <summary>
    /// Unlike PlayerData, this form carries the horse's name and leaves the stats unrounded.
    /// </summary>
    private static Dictionary<string, object> describe(LocalMyHorse horse, List<LocalBaseItem> equips, Dictionary<eBuff, float> buffs)
    {
        RaceHorseStat stat = HorseStats.getCurrent(horse);
        var record = new Dictionary<string, object>
        {
            ["id"] = horse.id,
            ["name"] = horse.name,
            ["speed"] = addBuff(stat.speed, eBuff.StatusSpeed, buffs),
            ["acceleration"] = addBuff(stat.acceleration, eBuff.StatusAccel, buffs),
            ["gallop"] = addBuff(stat.gallop, eBuff.StatusGallop, buffs),
            ["endurance"] = addBuff(stat.endurance, eBuff.StatusEndurance, buffs),
            ["balance"] = addBuff(stat.balance, eBuff.StatusConner, buffs),
            ["preferencePosition"] = (int)horse.preferencePosition,
            ["preferTrack"] = (int)horse.preferTrack,
        };
        foreach (LocalBaseItem equip in equips)
        {
            // Names the key for the item's id; levels are not part of this form. What has no name
            // here is skipped below.
            string? place = ((eItem)equip.parentsType, (eEquip)equip.childType) switch
            {
                (eItem.Npc, _) => "jockey",
                (eItem.Equip, eEquip.Knee) => "knee",
                (eItem.Equip, eEquip.Saddle) => "saddle",
                (eItem.Equip, eEquip.Head) => "head",
                _ => null,
            };
            if (place is not null)
                record[place] = equip.id;
        }

        return record;
    }
}
