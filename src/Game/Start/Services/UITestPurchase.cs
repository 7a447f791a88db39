/*
 * Shows a panel that asks the player to confirm a purchase, and hands the choice to a callback.
 * The open method gets the panel built under Path and writes the title into it; the caller then
 * sets answered on the returned view, as LocalStore does. Both buttons end in answer.
 */
namespace Fernhoof;

/// <summary>Stands where a store would ask for money, and says that it takes none.</summary>
public class UITestPurchase : Component
{
    private const string Path = "UI/Prefab/UITestPurchase";

    /// <summary>
    /// Assigned while build puts the panel together, and empty until open fills it.
    /// </summary>
    private Label m_title = null!;

    /// <summary>Runs once, with the player's choice.</summary>
    public Action<bool>? answered { get; set; }

    public static UITestPurchase open(string title)
    {
        var view = ServiceSheet.open<UITestPurchase>(Path);
        view.m_title.Text = title;
        return view;
    }

    [Template(Path)]
    private static SceneObject build()
    {
        var view = new UITestPurchase();
        var panel = Ui.window("Purchase", 620f, 360f, StringHelper.get("common_information"), close: null,
            view.m_title = Ui.bold("Title", RectTransform.TopBar(44f, 40f, 40f, 76f), "", 30f),
            Ui.paragraph("Text", RectTransform.Fill(48f, 100f, 48f, 112f), StringHelper.get("label_test_purchase"), 26f, align: Anchor.Center),
            Ui.button("Cancel", RectTransform.At(Anchor.Bottom, -140f, 32f, 240f, 68f), StringHelper.get("common_cancel"), () => view.answer(false), eButtonLook.Quiet),
            Ui.button("Ok", RectTransform.At(Anchor.Bottom, 140f, 32f, 240f, 68f), StringHelper.get("label_buy"), () => view.answer(true)));
        Ui.openAndClose(panel, null, null).Play("Open");
        panel.Add(view);
        return panel;
    }

    private void answer(bool isConfirmed)
    {
        // The sheet is closed before the callback runs, so the caller goes on without it. With no
        // callback set, the choice is dropped.
        ServiceSheet.close(this);
        answered?.Invoke(isConfirmed);
    }
}
