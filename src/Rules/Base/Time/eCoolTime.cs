namespace Fernhoof.Base;

/// <summary>Countdowns of the farm that belong to no possession. They go by the names of these.</summary>
public enum eCoolTime
{
    Condition = 2,
    TrainingSpeed = 20,
    TrainingAccel = 21,
    TrainingGallop = 22,
    TrainingEndurance = 23,
    TrainingBalance = 24,
    HorseHoofChange = 30,
    ChangingHay = 31,
    Washing = 32,
}
