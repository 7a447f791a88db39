namespace Fernhoof.Scenery;

/// <summary>Short acted scenes; a member is named as its template.</summary>
public enum eCutScene
{
    None = 0,
    Cut_CreateHorse = 1,
    Cut_CreateFoal = 2,
    Cut_Potential = 3,
    Cut_TrainDone = 4,
    Cut_UpgradeBuilding = 5,
    Cut_UpgradeBuildingTrain = 6,
    Cut_Before = 7,
    Cut_StartIdle = 8,
    Cut_BeforeLeague = 9,
}
