namespace Fernhoof.Base;

/// <summary>
/// What an item or horse does now, and with it the kind of its timer. Stored in saved games. Places in buildings use a few
/// as their own state, and some are no states at all: with those, views of the screens tell each other what has happened.
/// </summary>
public enum eItemEvent
{
    /// <summary>Nothing; a horse that is in full condition.</summary>
    None = 0,

    // What a horse on the pasture asks for.
    Follow = 1,
    Play = 2,
    TakePicture = 3,
    MiniGame = 4,

    /// <summary>It asks for a race, or was chosen for one.</summary>
    Race = 5,

    /// <summary>It asks for training, or trains.</summary>
    Training = 6,
    TrainingSpeed = 7,
    TrainingAccel = 8,
    TrainingGallop = 9,
    TrainingEndurance = 10,
    TrainingBalance = 11,
    Feed = 12,

    // Hurt or ill: it can do nothing until it is cured.
    Disease = 13,
    RaceInjury = 14,
    SelfPlayInjury = 15,
    Cure = 16,

    /// <summary>The mare expects a foal.</summary>
    Pragnant = 17,

    /// <summary>The foal grows up; the mare cares for it as long.</summary>
    GrowUp = 18,

    /// <summary>Out on loan.</summary>
    Rent = 19,

    // News for views: it has left the farm, all must look again, another one was chosen.
    Delete = 20,
    Refresh = 21,
    Change = 22,

    /// <summary>Idle, and getting its condition back. An idle horse is this or <see cref="None"/>.</summary>
    Condition = 23,

    /// <summary>A chest that nobody has begun to open.</summary>
    Waiting = 24,

    /// <summary>It keeps its place in the training house until the player has seen how it went.</summary>
    TrainingDone = 25,

    /// <summary>The foal is born, and the player has not looked yet.</summary>
    PragnantDone = 26,

    /// <summary>The foal has grown up, and the player has not looked yet.</summary>
    Child = 27,

    // News for views, most of them in the training house.
    Create = 28,
    SelectTrain = 29,
    UnSelectTrain = 30,
    LockTrain = 31,
    UnLockTrain = 32,
    CheckTrainSlot = 33,

    TrainingInjury = 34,

    // Places for chests and potentials.

    /// <summary>The place of a starter chest, which stays there and fills anew.</summary>
    Lock = 35,
    UnLock = 36,

    /// <summary>A potential's place that the horse has not earned yet.</summary>
    Disable = 37,

    /// <summary>A second state of a horse: it has run often enough to awaken its next potential.</summary>
    ReadyPotential = 38,

    /// <summary>A horse that the shop offers; a generator that gets its next free thing ready for the shop.</summary>
    Shop = 39,
    ShopHorseReset = 40,

    // Second states of horses in the shop.

    /// <summary>Still to be had, whatever the name says.</summary>
    ShopSold = 41,
    ShopSoldOut = 42,

    /// <summary>A chest, or whatever else fills with time: income, tickets, the next spin race.</summary>
    Opening = 43,

    /// <summary>It can be opened or collected.</summary>
    OpenDone = 44,

    // News for views.
    SelectRace = 45,
    Use = 46,
    UseDone = 47,
    CreateRoom = 48,

    // Buildings.
    Upgrading = 49,
    Expanding = 50,

    /// <summary>A second state: it is sold in a bundle, not in the horse shop.</summary>
    SpecialSold = 51,
}
