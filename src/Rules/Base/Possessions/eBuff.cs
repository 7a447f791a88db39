namespace Fernhoof.Base;

/// <summary>What a bonus raises: of gear, potential slots, collections and buildings. Row ids of the buff table.</summary>
public enum eBuff
{
    None = 0,
    StatusSpeed = 1,
    StatusAccel = 2,
    StatusGallop = 3,
    StatusEndurance = 4,

    /// <summary>Balance, which counts in corners.</summary>
    StatusConner = 5,
    TrainingCostSale = 6,
    TrainingPoint = 7,
    HighGradeProability = 8,
    InjuryProability = 9,
    FemaleProability = 10,
    MaleProability = 11,
    NoneProability = 12,
    ConditionTime = 13,
    GrowthTime = 14,
    TrainingTime = 15,
    IncomeUp = 16,
    ConditionUp = 17,
    ItemHeadStatus = 18,
    ItemSaddleStatus = 19,
    ItemKneeStatus = 20,
    ItemJockeyStatus = 21,
    GradeUp = 22,
    QualityUp = 23,
    GrassTrackUp = 24,
    SandTrackUp = 25,
    SynticTrackUp = 26,
    PotentialSpeed = 27,
    PotentialAccel = 28,
    PotentialGallop = 29,
    PotentialEndurance = 30,
    PotentialConner = 31,
}
