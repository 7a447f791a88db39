/*
 * Builds the box with its two buttons, paying on the left and the break on the right, and hands
 * the price label and icon to the fields that initialize fills when the box opens.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Client;

public partial class UIGameMsgBoxAds
{
    [Template("UI/Prefab/UIMsgBoxAds")]
    private static SceneObject build()
    {
        var box = new UIGameMsgBoxAds();
        FaceButton pay = Ui.priceButton("Ok", RectTransform.At(Anchor.Bottom, -142f, 32f, 250f, 76f), "Cash", "", box.onOk);
        Button rest = Ui.button("Ads", RectTransform.At(Anchor.Bottom, 142f, 32f, 250f, 76f), StringHelper.get("common_free"), box.onShowAds, eButtonLook.Warm, "icon_ads");
        box.m_ok = pay;
        box.m_currencyIcon = pay.icon;
        box.m_currencyValue = pay.text;
        // UIAdsLoading turns its own object and swaps the Image on it, so it goes on the icon
        // rather than the button.
        Ui.centred(rest.Owner.Find("Icon")!).AddComponent<UIAdsLoading>();
        return Ui.asWindow(box, Ui.window("UIMsgBoxAds", 640f, 380f, "", box.onCancel,
            Ui.ribbon("Ribbon", RectTransform.At(Anchor.Top, 0f, 30f, 440f, 70f), "", out box.m_title),
            box.m_body = Ui.paragraph("Body", RectTransform.Fill(48f, 60f, 48f, 124f), "", 26f, align: Anchor.Center),
            pay, rest));
    }
}
