using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>What a race brought. Answers that never came leave their field empty.</summary>
public class UIRaceResult2WindowData : UIGameWindowData
{
    public LocalMyHorse? myHorse;
    public LocalBaseItem? gold;
    public LocalBaseItem? gem;
    public LevelExp? level;

    /// <summary>0 for none.</summary>
    public int newOpenRaceId;
    public bool isMissionComplete;

    /// <summary>Item id; 0 for none.</summary>
    public int exhaustHorseShoeId;
    public bool isShowCrownReward;

    /// <summary>Counted already; they are still to be seen coming in.</summary>
    public S2C_ReceiveRaceResultCrown? crowns;
}
