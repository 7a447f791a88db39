/*
 * Shows a present and fetches its gems when the player accepts. onCoustomOk lays a wait over the
 * scene and starts the request; receive lifts the wait, sends the gems to their counter and
 * finishes the box. Putting the present off only closes the box, without a request.
 */
using System.Collections;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Online;

/// <summary>A present from outside. Taking it lets the gems fly to their counter.</summary>
public class UIPresentMsgBox : UIGameMsgBox
{
    /// <summary>The present.</summary>
    private Image m_imgIcon = null!;

    /// <summary>Takes the present.</summary>
    public void onCoustomOk()
    {
        GameMsgHelper.post(SetActiveSceneWaitMsg.lay(this));
        CoroutineHelper.start(requestGetPrssent());
    }

    private IEnumerator requestGetPrssent()
    {
        // The wait message is posted before this pause, and the request follows only afterwards.
        yield return null;
        GameServer.getInstance().requestCallback<S2C_GetPresent>(new C2S_GetPresent(), receive);
    }

    private void receive(S2C_GetPresent s2c)
    {
        // Lifted before the check below: if the box has gone in the meantime, the wait would
        // otherwise stay over the scene.
        GameMsgHelper.post(SetActiveSceneWaitMsg.lift());
        if (!this.IsAlive())
            return;

        // Without a currencyItem nothing flies, yet onCenter still runs. The icon's object is
        // passed as the place the gems start from.
        if (s2c.currencyItem is { } item)
            GameMsgHelper.post(new SetCurrencyItemMsg(GameHelper.getMainCurrencyValueId((eCurrency)item.id), item, m_imgIcon.Owner, true));
        onCenter();
    }

    /// <summary>The present stays for another time.</summary>
    private void putOff() => startClose();

    [Template("UI/Prefab/UIMsgBoxGet")]
    private static SceneObject build()
    {
        var box = new UIPresentMsgBox();
        return Ui.asWindow(box, Ui.window("UIMsgBoxGet", 520f, 410f, "", box.putOff,
            Ui.ribbon("Ribbon", RectTransform.At(Anchor.Top, 0f, 30f, 380f, 70f), "", out box.m_title),
            Ui.box("Well", RectTransform.Fill(40f, 56f, 40f, 120f), Theme.well(Theme.Magic)),
            box.m_imgIcon = Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, -64f, 150f, 150f), "Cash"),
            box.m_body = Ui.bold("Body", RectTransform.TopBar(56f, 80f, 80f, 216f), "", 46f),
            box.m_center = Ui.byEnter(Ui.button("Center", RectTransform.At(Anchor.Bottom, 0f, 28f, 260f, 72f), StringHelper.get("common_get_reward"), box.onCoustomOk))));
    }
}
