/*
 * Lists the season's presents followed by the league's, and takes the one that is touched. Its
 * place in the list decides the way: an index below m_ofSeason.Count goes to takeOfSeason, a
 * higher one to takeOfLeague. Each season answer brings the presents that are left, and show
 * rebuilds the list from them, while a league present is removed alone. After onTakeAll the chests
 * are opened one at a time, each by its own request. Answers can arrive after the window is gone,
 * so the callbacks ask IsAlive before they touch it.
 */
using Fernhoof.Client;
using Fernhoof.Online;
using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>Presents that wait: what a season left over, and what the league's service holds. A touch opens one.</summary>
public class UIPresentWindow : UIGameWindow
{
    private const string StoreName = "Test";

    private UIPresentScrollView scrollView = null!;
    private SceneObject m_empty = null!;
    private SceneObject m_season = null!;
    private SceneObject m_takeAll = null!;
    private List<LocalSeasonPresent> m_ofSeason = [];

    /// <summary>Chests wait until the horses that came with them have introduced themselves.</summary>
    private bool m_isChestNext;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        scrollView.OnCellClicked(take);
        GameServer.getInstance().requestCallback<S2C_GetSeasonPresents>(new C2S_GetSeasonPresents(), answer =>
        {
            if (this.IsAlive())
                show(answer.presents);
        });
    }

    public override void refresh()
    {
        base.refresh();
        bool isChestNext = m_isChestNext;
        // Cleared before the next request, so one wait opens one chest even if the window
        // refreshes again.
        m_isChestNext = false;
        openNextChest(isChestNext);
    }

    public void UpdateData(IEnumerable<CustomItemData> presents)
    {
        scrollView.UpdateData(presents);
        m_empty.SetActive(scrollView.DataCount == 0);
    }

    public void onTakeAll() => takeOfSeason(-1, goOn: true);

    /// <summary>Those of the season come first, in their own order.</summary>
    private void show(List<LocalSeasonPresent> ofSeason)
    {
        // The server is later asked by a place in this list, so it has to keep the order of the
        // answer.
        m_ofSeason = ofSeason;
        m_season.SetActive(ofSeason.Count > 0);
        m_takeAll.SetActive(ofSeason.Count > 0);
        UpdateData(ofSeason.Select(static present => new CustomItemData(describe(present), "", present.itemId))
            .Concat(PlayFabHelper.Instance.myPresent.Select(static present => new CustomItemData(present.DisplayName, present.ItemInstanceId))));
    }

    private void take(int index)
    {
        // With 2 season presents and 3 in all, index 1 is of the season, 2 is of the league, and 3
        // is ignored.
        if (index < m_ofSeason.Count)
            takeOfSeason(index, goOn: false);
        else if (index < scrollView.DataCount)
            takeOfLeague(index);
    }

    /// <summary>To <paramref name="goOn"/>: each chest is followed by the next one, when the player has looked at it.</summary>
    private void takeOfSeason(int index, bool goOn) =>
        GameServer.getInstance().requestCallback<S2C_TakeSeasonPresents>(new C2S_TakeSeasonPresents { index = index }, answer =>
        {
            // What was taken is shown even if the window has closed meanwhile; it then starts from
            // the main front.
            SceneObject from = this.IsAlive() ? Owner : UIHelper.instance.mainFront!.Owner;
            foreach ((LocalBaseItem item, int count, bool isNew) in answer.items)
                SeasonPresentShow.show(item, count, isNew, from, () => endChest(goOn));
            if (!this.IsAlive())
                return;

            show(answer.left);
            // After taking all, a window that is hidden at this moment leaves the next chest to
            // refresh, and a visible one asks for it at once. After a single chest, endChest
            // carries on instead.
            m_isChestNext = index < 0 && !Owner.ActiveInHierarchy;
            if (index < 0 && !m_isChestNext)
                openNextChest(goOn);
            // An answer to -1 raises the notice if anything but a chest is left; a request for a
            // single present raises it if it brought nothing.
            if (index < 0 ? answer.left.Exists(static present => !present.isChest) : answer.items.Count == 0)
                GameUIHelper.getInstance().openCenterMsgBoxFromCode("common_notice", "present_horse_waits");
            else
                closeIfEmpty();
        });

    /// <summary>The player has seen what was in it. Whoever queues, as horses do that came along, waited for that.</summary>
    private void endChest(bool goOn)
    {
        openNextChest(goOn);
        closeIfEmpty();
    }

    private void closeIfEmpty()
    {
        // While a chest window is open this one stays, and the call from endChest gets another
        // chance to close it.
        if (this.IsAlive() && scrollView.DataCount == 0 && !GameUIHelper.getInstance().isExistWindow(eResource.UIOpenChestWindow))
            onClose();
    }

    private void openNextChest(bool goOn)
    {
        // FindIndex gives -1 when no chest is left, which ends the chain. Otherwise the first
        // chest is requested with goOn still true, and its endChest comes back here.
        if (this.IsAlive() && goOn && m_ofSeason.FindIndex(static present => present.isChest) is >= 0 and var next)
            takeOfSeason(next, goOn);
    }

    /// <summary>It leaves the list when the service has handed it out.</summary>
    private void takeOfLeague(int index)
    {
        // The present itself is kept, not its index, because the list may have been rebuilt before
        // the answer comes.
        CustomItemData opened = scrollView.GetItemData(index);
        scrollView.ScrollTo(index, 0.1f);
        GameServer.getInstance().requestCallback<S2C_SetInventoryIndi>(
            new C2S_SetInventoryIndi { storeName = StoreName, ItemInstanceId = opened.ItemInstanceId },
            _ =>
            {
                if (!this.IsAlive())
                    return;

                scrollView.DeleteItemDate(opened);
                if (scrollView.DataCount == 0)
                    onClose();
            });
    }

    private static string describe(LocalSeasonPresent present)
    {
        string name = GameTableHelper.instance.getRow<ItemRow>(eTable.Item, present.itemId) is { } row ? StringHelper.get(row.nameId) : "";
        // A count of 1 gives the bare name, a count of 3 the name and the number through
        // present_item.
        return present.count > 1 ? StringHelper.get("present_item", name, StringHelper.getCommaInt(present.count)) : name;
    }

    [Template("UI/Prefab/UIPresentWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UIPresentWindow();
        ScrollRect list = Ui.list("Presents", RectTransform.Fill(34f, 96f, 30f, 118f), 10f);
        window.scrollView = list.Owner.Add(new UIPresentScrollView { m_itemPrefabs = [UIPresentItem.build] });
        window.m_empty = Ui.label("None", RectTransform.Fill(40f, 60f, 40f, 40f), StringHelper.get("present_none"), 24f, Theme.InkSoft);
        window.m_season = Ui.label("Season", RectTransform.TopBar(34f, 34f, 34f, 56f), StringHelper.get("present_of_season"), 21f, Theme.InkSoft);
        window.m_takeAll = Ui.button("TakeAll", RectTransform.At(Anchor.Bottom, 0f, 28f, 300f, 72f), StringHelper.get("present_take_all"), window.onTakeAll);
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UIPresentWindow", 640f, 580f, StringHelper.get("present_title"), window.onClose,
            list, window.m_empty, window.m_season, window.m_takeAll)));
    }
}
