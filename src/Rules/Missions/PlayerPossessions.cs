using Fernhoof.Farm;
using Fernhoof.Horses;

namespace Fernhoof.Missions;

/// <summary>What missions ask about the farm as it stands, whoever reports the action.</summary>
internal static class PlayerPossessions
{
    public static LocalBuilding? findBuilding(int childType) => getDB<FarmDB>(eDB.Farm)?.farms.findBuildingWithType(childType);

    /// <summary>Whether the player owns a grown horse of this grade or better.</summary>
    public static bool hasGrownHorse(eHorseGrade grade) =>
        getDB<HorseDB>(eDB.Horse)?.horses.getHorses().Exists(horse =>
            horse.horseBio == eHorseBio.Adult && horse.grade >= grade) ?? false;

    private static T? getDB<T>(eDB db) where T : LocalDB =>
        LocalServer.isNullInstance() ? null : LocalServer.instance.getDB<T>(db.ToString());
}
