/*
 * Names the places a farm visit can lead to; LoadFarmSceneMsg handles None and the last four
 * itself and passes the others on as tabs.
 */
namespace Fernhoof.Client;

/// <summary>The menus of the farm screen.</summary>
public enum eMainMenu
{
    None,
    Farm,
    HorseHouse,
    Training,
    Collect,
    BlackSmith,
    Social,
    Race,
    Mission,
    Option,
    Store,
    Present,
    User,
    Income,
    Npc,
    Event,
    Package,
    Notice,
    Close,
    RaceAuto,
    Spin,
    League,
    LeagueCheer,
}
