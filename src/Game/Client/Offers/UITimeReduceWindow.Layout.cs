/*
 * Builds the window with its price button on the right and, on the left, two buttons in the same
 * place: the break and the free skip. Just one of those two may show, which initialize sees to
 * from the number of free skips. The three buttons come from choice, and build hands their parts
 * to the fields that initialize fills.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Client;

public partial class UITimeReduceWindow
{
    [Template("UI/Prefab/UITimeReduceWindow")]
    [Layer(eUIPos.Top)]
    private static SceneObject build()
    {
        var window = new UITimeReduceWindow();
        FaceButton pay = choice("Currency", 148f, "Cash", window.onCurrency, eButtonLook.Go, out window.m_currencyText, out window.m_curencyValue);
        window.m_currencyType = pay.icon;
        window.m_currencyButton = Ui.interactable(pay);
        Button ads = choice("Ads", -148f, "icon_ads", window.onShowAd, eButtonLook.Warm, out Label adsTitle, out Label adsNote);
        adsTitle.Text = StringHelper.get("common_free");
        adsNote.Text = StringHelper.get("common_break");
        Ui.centred(ads.Owner.Find("Icon")!).AddComponent<UIAdsLoading>();
        window.m_adsObject = ads;
        window.m_free.gameObject = choice("Free", -148f, "mark_check", window.onFree, eButtonLook.Calm, out window.m_free.title, out window.m_free.count);
        return Ui.asWindow(window, Ui.window("UITimeReduceWindow", 680f, 420f, "", window.onClose,
            Ui.ribbon("Ribbon", RectTransform.At(Anchor.Top, 0f, 30f, 460f, 70f), "", out window.m_title),
            window.m_body = Ui.paragraph("Body", RectTransform.Fill(48f, 60f, 48f, 150f), "", 26f, align: Anchor.Center),
            pay, ads, window.m_free.gameObject));
    }

    /// <summary>A button of two lines: what it does, and what it takes.</summary>
    private static FaceButton choice(string name, float x, string icon, Action clicked, eButtonLook look, out Label title, out Label note)
    {
        FaceButton button = Ui.button(name, RectTransform.At(Anchor.Bottom, x, 30f, 270f, 98f), "", clicked, look, icon);
        // The button's own text serves as the lower line, so its top edge is pulled down to make
        // room for the title, a label added here.
        note = button.text;
        note.Rect().OffsetMax = new(-14f, -42f);
        note.Size = 26f;
        title = Ui.bold("Title", RectTransform.TopBar(36f, 66f, 14f, 8f), "", 21f, Theme.letterEdge(look));
        // Without keepWorld the title keeps the place that TopBar gave it, now measured from the
        // button.
        title.Owner.SetParent(button.Owner, keepWorld: false);
        return button;
    }
}
