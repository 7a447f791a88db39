namespace Fernhoof.Online;

/// <summary>Presents wait in an online inventory until the player takes them.</summary>
public partial class PlayFabHelper
{
    public List<OnlineItem> myInven { get; private set; } = [];

    /// <summary>Containers that wait to be opened. The service hands out none so far.</summary>
    public List<OnlineItem> myPresent { get; } = [];

    public void GetInventory(Action<List<OnlineItem>> resultCallbackLocal, Action<PlayFabError>? errorCallbackLocal) =>
        call<List<OnlineItem>>(backend.getInventory, items =>
        {
            myInven = items;
            resultCallbackLocal(items);
        }, errorCallbackLocal);

    /// <summary>Another farm is loaded, whose player may have taken what waited here.</summary>
    public void forgetInventory() => myInven = [];

    /// <summary>Adds what has come since. What is known already stays as it is.</summary>
    public void GetRewardItem(Action<bool> cb) => call<List<OnlineItem>>(backend.getInventory, items =>
    {
        myInven.AddRange(items.FindAll(item => FindRewardItem(item.ItemInstanceId) is null));
        cb(true);
    }, _ => cb(false));

    public OnlineItem? FindRewardItemByName(string name) => myInven.Find(item => item.DisplayName == name);

    public OnlineItem? FindRewardItem(string itemInstanceId) => myInven.Find(item => item.ItemInstanceId == itemInstanceId);

    /// <summary>A league's prize in one currency.</summary>
    public OnlineItem? FindRewardItem(int league, int currency) => GetItemByItemId(FormattableString.Invariant($"{league}_{currency}"));

    public OnlineItem? GetItemByItemId(string item_id) => myInven.Find(item => item.ItemId == item_id);

    public OnlineItem? GetItemByItemInstanceId(string ItemInstanceId) => FindRewardItem(ItemInstanceId);

    /// <summary>None when there is nothing of that type.</summary>
    public List<OnlineItem>? GetItemListByItemType(int type)
    {
        string itemClass = FormattableString.Invariant($"{type}");
        return myInven.FindAll(item => item.ItemClass == itemClass) is { Count: > 0 } found ? found : null;
    }

    /// <summary>Uses an item up. It leaves the inventory only when the service has agreed.</summary>
    public void DeleteRewardItem(OnlineItem rewardItem, Action resultCallbackLocal, Action<PlayFabError>? errorCallbackLocal) =>
        call(reply => backend.consumeItem(rewardItem.ItemInstanceId, rewardItem.RemainingUses, reply), () =>
        {
            myInven.Remove(rewardItem);
            resultCallbackLocal();
        }, errorCallbackLocal);

    public void ConsumeItem(string item_uuid, int value) =>
        call(reply => backend.consumeItem(item_uuid, value, reply));

    /// <summary>Opens a container: what it holds takes its place in the inventory.</summary>
    public void UnlockContainerInstance(PresentItem item, Action<List<OnlineItem>> resultCallbackLocal, Action<PlayFabError>? errorCallbackLocal) =>
        call<List<OnlineItem>>(reply => backend.unlockContainer(item.storeName, item.item_Instanceid, reply), granted =>
        {
            AddItemFromPresentToInven(item, granted);
            resultCallbackLocal(granted);
        }, errorCallbackLocal);

    private void AddItemFromPresentToInven(PresentItem opened, List<OnlineItem> granted)
    {
        myPresent.RemoveAll(item => item.ItemInstanceId == opened.item_Instanceid);
        myInven.RemoveAll(item => item.ItemInstanceId == opened.item_Instanceid);
        AddItemToInven(granted);
    }

    private void AddItemToInven(List<OnlineItem> items)
    {
        foreach (OnlineItem item in items)
        {
            if (FindRewardItem(item.ItemInstanceId) is { } known)
                known.RemainingUses = item.RemainingUses;
            else
                myInven.Add(item);
        }
    }
}
