namespace Fernhoof.Horses;

/// <summary>What a view of a horse is there for.</summary>
public enum eProfileMode
{
    FarmHorse,
    Mate,
    Race,
    TrainHouse,
    Potential,
    Box,
    TrainHouseSelect,
    FarmFoal,
    TrainDone,
    Shop,
    CreateHorse,
    CreateFoal,
    PotentialPop,
    Photo,
    Spin,
}
