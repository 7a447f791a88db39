/*
 * Adds a present to the player's items and then shows it in the way its type asks for. Horses go
 * through welcome, which reports two missions, requests an event for the horse and queues a
 * window. Chests open in a window of their own, and the rest goes to GiftShow.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Rewards;
using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>Hands over what a season left. Many may come at once, so that horses introduce themselves one after the other.</summary>
public static class SeasonPresentShow
{
    /// <summary><paramref name="chestClosed"/> is called when the player has seen what was in a chest.</summary>
    public static void show(LocalBaseItem item, int count, bool isNew, SceneObject from, Action chestClosed)
    {
        // Comes before the windows, which are given the item's uuid and not the item itself.
        ItemHelper.instance.add(item);
        switch ((eItem)item.parentsType)
        {
            case eItem.Horse:
                welcome((LocalMyHorse)item);
                break;
            // Only a chest passes chestClosed on. For a horse or a gift it is not called, so the
            // caller must not wait for it there.
            case eItem.Box:
                GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIOpenChestWindowData
                {
                    resourceId = eResource.UIOpenChestWindow,
                    posLayer = eUIPos.Top,
                    destroyCallback = chestClosed,
                    itemUuid = item.uuid,
                    boxId = item.id,
                    openType = eBoxOpenType.ShopOpen,
                });
                break;
            default:
                GiftShow.show(item, count, from, isNew);
                break;
        }
    }

    private static void welcome(LocalMyHorse horse)
    {
        GameServer server = GameServer.getInstance();
        server.requestProgressMission(eMission.BuyHorse, 1, 0, isShowToast: true);
        // The value reported here is the horse's grade, not a count of 1 as above.
        server.requestProgressMission(eMission.GetHorse, (int)horse.grade, 0, isShowToast: true);
        server.requestStartHorseEvent(horse.uuid, "", eItemEvent.Condition);
        FarmHorseController.refreshPasture();
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIHorseCreateWindowData
        {
            resourceId = eResource.UIHorseCreateWindow,
            isQueue = true,
            horseUuid = horse.uuid,
            profileMode = eProfileMode.CreateHorse,
        });
    }
}
