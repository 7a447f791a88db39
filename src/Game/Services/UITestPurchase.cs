using Engine.Input;
using Fernhoof.Widgets;

namespace Fernhoof.Services;

/// <summary>Stands where a store would ask for money, and says that it takes only play money.</summary>
public class UITestPurchase : Component
{
    private const string Path = "UI/Prefab/UITestPurchase";

    private Label m_title = null!;
    private Label m_price = null!;
    private Label m_text = null!;
    private FaceButton m_buy = null!;

    /// <summary>Runs once, with the player's choice.</summary>
    public Action<bool>? answered { get; set; }

    /// <summary>Says what play money is, and who has too little reads how much is missing.</summary>
    public static UITestPurchase open(string title, int cents)
    {
        var view = ServiceSheet.open<UITestPurchase>(Path);
        view.m_title.Text = title;
        view.m_price.Text = PlayMoney.toText(cents);
        int missing = Math.Max(0, cents - PlayMoney.balance);
        string purse = StringHelper.get("store_purse", PlayMoney.toText(PlayMoney.balance));
        if (missing > 0)
            purse += $" {StringHelper.get("store_missing", PlayMoney.toText(missing))}";
        view.m_text.Text = $"{purse}\n{StringHelper.get("label_test_purchase", PlayMoney.toText(PlayMoney.CentsADay))}";
        Ui.setEnabled(view.m_buy, missing == 0);
        return view;
    }

    /// <summary>The game's own back key rests while the store has the word.</summary>
    protected override void OnUpdate()
    {
        if (InputState.Current.WasPressed(Key.Escape))
            answer(false);
    }

    [Template(Path)]
    private static SceneObject build()
    {
        var view = new UITestPurchase();
        view.m_buy = Ui.button("Ok", RectTransform.At(Anchor.Bottom, 140f, 32f, 240f, 68f), StringHelper.get("label_buy"), () => view.answer(true));
        var panel = Ui.window("Purchase", 660f, 400f, StringHelper.get("common_information"), close: null,
            view.m_title = Ui.label("Title", RectTransform.TopBar(44f, 40f, 40f, 72f), "", 28f, Theme.Ink, weight: FontWeight.Black),
            view.m_price = Ui.label("Price", RectTransform.TopBar(46f, 40f, 40f, 114f), "", 32f, Theme.Ink, weight: FontWeight.Black),
            view.m_text = Ui.paragraph("Text", RectTransform.Fill(44f, 166f, 44f, 112f), "", 21f, align: Anchor.Center),
            Ui.button("Cancel", RectTransform.At(Anchor.Bottom, -140f, 32f, 240f, 68f), StringHelper.get("common_cancel"), () => view.answer(false), eButtonLook.Quiet),
            Ui.byEnter(view.m_buy));
        Ui.openAndClose(panel, null, null).Play("Open");
        panel.Add(view);
        return panel;
    }

    private void answer(bool isConfirmed)
    {
        ServiceSheet.close(this);
        // Enter and Escape may come together, and the sheet stays until the frame ends.
        Action<bool>? first = answered;
        answered = null;
        first?.Invoke(isConfirmed);
    }
}
