using Fernhoof.Widgets;

namespace Fernhoof.Services;

/// <summary>Stands where a store would ask for money, and says that it takes only play money.</summary>
public class UITestPurchase : Component
{
    private const string Path = "UI/Prefab/UITestPurchase";

    private Label m_title = null!;
    private Label m_price = null!;

    /// <summary>Runs once, with the player's choice.</summary>
    public Action<bool>? answered { get; set; }

    public static UITestPurchase open(string title, string price)
    {
        var view = ServiceSheet.open<UITestPurchase>(Path);
        view.m_title.Text = title;
        view.m_price.Text = price;
        return view;
    }

    [Template(Path)]
    private static SceneObject build()
    {
        var view = new UITestPurchase();
        var panel = Ui.window("Purchase", 620f, 360f, StringHelper.get("common_information"), close: null,
            view.m_title = Ui.bold("Title", RectTransform.TopBar(44f, 40f, 40f, 76f), "", 30f),
            view.m_price = Ui.bold("Price", RectTransform.TopBar(46f, 40f, 40f, 122f), "", 32f),
            Ui.paragraph("Text", RectTransform.Fill(48f, 168f, 48f, 112f), $"{StringHelper.get("store_purse", PlayMoney.toText(PlayMoney.balance))}\n{StringHelper.get("label_test_purchase")}", 23f, align: Anchor.Center),
            Ui.button("Cancel", RectTransform.At(Anchor.Bottom, -140f, 32f, 240f, 68f), StringHelper.get("common_cancel"), () => view.answer(false), eButtonLook.Quiet),
            Ui.byEnter(Ui.button("Ok", RectTransform.At(Anchor.Bottom, 140f, 32f, 240f, 68f), StringHelper.get("label_buy"), () => view.answer(true))));
        Ui.openAndClose(panel, null, null).Play("Open");
        panel.Add(view);
        return panel;
    }

    private void answer(bool isConfirmed)
    {
        ServiceSheet.close(this);
        answered?.Invoke(isConfirmed);
    }
}
