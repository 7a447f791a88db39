using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>Hands the player what a button has just paid: each kind of item in its own way.</summary>
public static class GiftShow
{
    /// <param name="item">What the player has now of it.</param>
    /// <param name="count">How many came in.</param>
    /// <param name="icon">Where they come from.</param>
    /// <param name="isNew">The player had none before.</param>
    public static void show(LocalBaseItem item, int count, SceneObject icon, bool isNew = false)
    {
        if (!ItemHelper.instance.isExist(item.uuid))
            ItemHelper.instance.add(item);
        if ((eItem)item.parentsType is eItem.Equip or eItem.Npc)
            AnswerSteps.refreshBadges(eNotification.ItemUpgrade, eNotification.ItemCollection);
        switch ((eItem)item.parentsType)
        {
            case eItem.Npc:
                GameUIHelper.getInstance().openItemWindow(item, count, isNew);
                break;
            case eItem.RandomCard:
                GameServer.getInstance().requestPickRandomCardItem(item.uuid, count);
                break;
            case eItem.Box:
                GameUIHelper.getInstance().openChestWindow(item.uuid, item.id, eBoxOpenType.ShopOpen);
                break;
            case eItem.Currency when GameHelper.getMainCurrencyValueId((eCurrency)item.childType) is var counter and not eCurrencyValueId.None:
                GameMsgHelper.post(new SetCurrencyItemMsg(counter, item, icon, isPlaySfx: true));
                GameMsgHelper.post(new CurrencyToastMsg((eCurrency)item.childType, count));
                break;
            default:
                UIGetUpItemEventObject.create(icon.Transform.Position, item.id, count);
                break;
        }
    }
}
