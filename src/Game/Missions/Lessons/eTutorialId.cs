namespace Fernhoof.Missions;

/// <summary>Steps that screens build themselves; the others are known by the table alone.</summary>
public enum eTutorialId
{
    None = 0,
    Tutorial_114 = 114,
    Tutorial_115 = 115,
    RaceHelpWindow = 118,
    RaceGallop = 119,
    RaceCountDownRetry = 150,
    StartHorseHouse = 200,
    StartTrainHouse = 300,
    StartMatingHouse = 500,
    EndMatingHouse = 501,
    Potential_700 = 700,
    Potential_701 = 701,
    Potential_702 = 702,
    Potential_703 = 703,
    Potential_704 = 704,
}
