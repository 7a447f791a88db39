/*
 * Builds the tree of the sale question: a ribbon for the title, the horse card, a line of body
 * text and the buttons to keep or sell. The card is a UIHorseProfile whose stage, stat bars and
 * mate chance are made here and stored in the profile or the box, so that initialize can fill
 * them.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public partial class UIGameMsgBoxSellHorse
{
    [Template("UI/Prefab/UIGameMsgBoxSellHorse")]
    private static SceneObject build()
    {
        var box = new UIGameMsgBoxSellHorse();
        SceneObject profile = Ui.group("Horse", RectTransform.TopBar(262f, 36f, 36f, 56f),
            box.m_itemProfile.stage(RectTransform.LeftBar(330f), canRename: false, canBrowse: false),
            box.m_itemProfile.m_BarAbility = Ui.statBars("Stats", RectTransform.Fill(348f, 0f, 0f, 54f), UIGaugeAdd.eValueDisplay.Current, barHigh: 26f),
            box.m_mateChance = Ui.mateChance("MateChance", RectTransform.At(Anchor.BottomRight, 0f, 0f, 300f, 42f), canRenew: false));
        // Attaches the profile itself; until here only its parts were in the tree.
        profile.Add(box.m_itemProfile);
        // stage has just assigned this badge, so the box can share it. Read before stage has run,
        // it would not be set yet.
        box.m_horseQuality = box.m_itemProfile.m_horseQuality!;
        return Ui.asWindow(box, Ui.window("UIGameMsgBoxSellHorse", 720f, 484f, "", null,
            Ui.ribbon("Ribbon", RectTransform.At(Anchor.Top, 0f, 30f, 440f, 70f), "", out box.m_title),
            profile,
            box.m_body = Ui.paragraph("Body", RectTransform.BottomBar(50f, 44f, 44f, 110f), "", 22f, Theme.Bad, Anchor.Center),
            box.m_cancel = Ui.button("Cancel", RectTransform.At(Anchor.Bottom, -142f, 30f, 250f, 72f), StringHelper.get("common_keep"), box.onCancel, eButtonLook.Quiet),
            box.m_ok = Ui.button("Ok", RectTransform.At(Anchor.Bottom, 142f, 30f, 250f, 72f), StringHelper.get("label_sell"), box.onOk, eButtonLook.Bad)));
    }
}
