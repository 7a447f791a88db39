namespace Fernhoof.Base;

/// <summary>The result of a request. Only the number reaches the player, in the error box.</summary>
public enum eProtocolError
{
    /// <summary>Success.</summary>
    None = 0,

    /// <summary>The player has no horse for the request.</summary>
    NotHaveHorse = 1,

    /// <summary>Not enough of a required item.</summary>
    NotEnoughItem = 2,

    /// <summary>Not enough gold; opens the gold shortage box instead of the error box.</summary>
    NotEnoughGold = 3,

    /// <summary>Not enough gems; opens the gem shortage box instead of the error box.</summary>
    NotEnoughGem = 4,

    /// <summary>The activity is still on its cool-time.</summary>
    IsCoolTime = 5,

    /// <summary>The horse, chest or other possession that the request names does not exist. So early versions called it.</summary>
    InvalidStudHorseId = 6,

    /// <summary>The stud horse type is not a valid `eStudHorse`.</summary>
    InvalidStudHorseType = 7,

    /// <summary>A horse of the mating was not found.</summary>
    NotFindMatingHorse = 8,

    /// <summary>The horse's condition is too low.</summary>
    NotEnoughCondition = 9,

    /// <summary>Level too low.</summary>
    NotEnoughLevel = 10,

    /// <summary>No more advertisement rewards allowed.</summary>
    CantAdShowAnymore = 11,

    /// <summary>All horse slots are used.</summary>
    MaxHorseSlot = 12,

    /// <summary>The horse was not found.</summary>
    FailedFindHorse = 13,

    /// <summary>The farm is not owned.</summary>
    NotOwnFarm = 14,

    /// <summary>The farm was not found.</summary>
    FailedFindFarm = 15,

    /// <summary>The request cannot be served; also the answer of the league requests when their back-end call fails.</summary>
    InvalidRequest = 16,

    /// <summary>The horse must first be cured of an injury.</summary>
    NeedCureInjury = 17,

    /// <summary>The horse must first be cured of a disease.</summary>
    NeedCureDisease = 18,

    /// <summary>The part-time job cannot start.</summary>
    CantStartPartTimeJob = 19,

    /// <summary>The race was not found.</summary>
    NotHaveRace = 20,

    /// <summary>The race record was not found.</summary>
    NotHaveRaceRacord = 21,

    /// <summary>A static table row needed by the rule was not found.</summary>
    FailedFindRow = 22,

    /// <summary>The building was not found.</summary>
    FailedFindBuilding = 23,

    /// <summary>No more boxes can be received.</summary>
    DontAnymoreReceiveBox = 24,

    /// <summary>Every daily reward was already received.</summary>
    AlreadyAllReceivedDailyReward = 25,

    /// <summary>The quest box lacks experience.</summary>
    NotEnoughBoxExp = 26,

    /// <summary>The daily mission is not complete.</summary>
    NotCompleteDailyMission = 27,

    /// <summary>No free daily-mission refresh left.</summary>
    NotEnoughDailyMissionRefreshFreeCount = 28,

    /// <summary>Every crown reward was already received.</summary>
    AlreadyAllReceivedCrownReward = 29,

    /// <summary>Not enough crowns.</summary>
    NotEnoughCrown = 30,

    /// <summary>The login reward row id names no row.</summary>
    InvalidLoginRewardRowId = 31,

    /// <summary>The item was not found.</summary>
    FailedFindItem = 32,

    /// <summary>The random card draw gave no item.</summary>
    FailedRandomCardPickItem = 33,

    /// <summary>The collection stat cannot be received.</summary>
    NotEnableReceiveCollectionStat = 34,

    /// <summary>The horse has no mating chance left.</summary>
    NotEnoughMateCount = 35,

    /// <summary>The item is of the wrong kind.</summary>
    InvalidItemType = 36,

    /// <summary>Mating chances cannot be reset any more.</summary>
    CantInitMateChanceAnymore = 37,

    /// <summary>The reward item id names no reward.</summary>
    InvalidRewardItemId = 38,

    /// <summary>The season id is not the current season.</summary>
    InvalidSeasonId = 39,

    /// <summary>The reward was already received.</summary>
    AlreadyReceiveReward = 40,

    /// <summary>The premium pass is already bought.</summary>
    AlreadySeasonPassPremium = 41,

    /// <summary>The item cannot be used any more.</summary>
    DontUseItemAnymore = 42,
}
