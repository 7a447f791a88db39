/*
 * Lists the messages that windows can be told through sendMessageUI and sendMessageUIAll, and
 * closes MyFiniteStateMachine over that enum, so that a table of handlers can be keyed only by
 * these values. The class adds no behaviour of its own.
 */
namespace Fernhoof.Widgets;

/// <summary>The messages between windows.</summary>
public enum eMessageUI
{
    ChangeTab,
    HorseStatus,
    Delete,
    HorseCreate,
    FoalCreate,
    FoalDelete,
    Close,
    ChangeCamera,
    Expansion,
    Upgrade,
    LockButton,
    UnLockButton,
    ResetButton,
    ResetHorseShop,
    GetBoxItems,
    SelectItem,
    Refresh,
    CurrencyAdd,
    ChangeName,
    SkipChild,
    SkipTrain,
    ChangeCondition,
    UserLevelUp,
    ChangeProfileMode,
    EnableObject,
    RefreshCurrency,
    RefreshEnableMating,
    BuySeasonPassPoint,
    AddSeasonPassPoint,
    DisableBuySeasonPassPoint,
    UpgradeSeasonPass,
    ReceiveSeasonPassReward,
}

/// <summary>What a window does with each message.</summary>
public class MessageUIFSM : MyFiniteStateMachine<eMessageUI>;
