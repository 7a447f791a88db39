/*
 * Builds the looks of the time reduction window from one shared builder: with a horse card and a
 * break, as a cure without the break, and as a mini window without the card. The window object is
 * made first, so that the buttons can bind to its click handlers, and its fields are filled while
 * the tree grows around it. Texts that depend on the item stay empty here and are set once the
 * window is initialized.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public partial class UIHorseTimeReduceWindow
{
    [Template("UI/Prefab/UIHorseTimeReduceWindow")]
    private static SceneObject build() => build("UIHorseTimeReduceWindow", hasHorse: true, canBreak: true);

    // A break would not make the cure cheaper.
    [Template("UI/Prefab/UIHorseCureWindow")]
    private static SceneObject buildCure() => build("UIHorseCureWindow", hasHorse: true, canBreak: false);

    [Template("UI/Prefab/UITimeReduceMiniWindow")]
    private static SceneObject buildMini() => build("UITimeReduceMiniWindow", hasHorse: false, canBreak: true);

    private static SceneObject build(string name, bool hasHorse, bool canBreak)
    {
        var window = new UIHorseTimeReduceWindow();
        // Without the break the waiting part is lower: 312 + 128 = 440 in full, 312 + 56 = 368 for
        // the cure, 202 + 128 = 330 for the mini window.
        float wait = canBreak ? 128f : 56f;
        float high = (hasHorse ? 312f : 202f) + wait;
        FaceButton free = Ui.button("Ads", RectTransform.At(Anchor.Bottom, -142f, 30f, 264f, 88f), StringHelper.get("reduce_break"), window.onClickAds, eButtonLook.Warm, "icon_ads");
        window.m_free = Ui.flag("Free", RectTransform.At(Anchor.TopRight, 12f, 14f, 110f, 36f), "", out window.m_freeCount).Owner;
        window.m_free.SetParent(free.Owner, keepWorld: false);
        // The button is built even where it stays hidden, so m_free and m_freeCount are set in
        // every look and the server's count can be written to them.
        free.Owner.SetActive(canBreak);
        FaceButton pay = Ui.priceButton("Cash", RectTransform.At(Anchor.Bottom, canBreak ? 142f : 0f, 30f, 264f, 88f), "Cash", "", window.onClickCash);
        window.m_cash = pay.text;
        window.m_sprCash = pay.icon;
        SceneObject tree = Ui.window(name, 640f, high, "", window.onClose,
            Ui.ribbon("Ribbon", RectTransform.At(Anchor.Top, 0f, 30f, 400f, 70f), StringHelper.get("label_speed_up"), out window.m_title),
            Ui.group("Wait", RectTransform.BottomBar(wait, 36f, 36f, 126f),
                window.m_status = Ui.label("Status", RectTransform.TopBar(40f, top: 6f), "", 23f, Theme.InkSoft),
                window.m_objTimer = Ui.group("Timer", RectTransform.Fill(0f, 46f),
                    window.m_timer = Ui.label("Left", RectTransform.Fill(), "", 48f, Theme.Warm, Anchor.Center, FontWeight.Black))),
            free, pay);
        // Only this call sets m_horseProfile; in the mini window it stays null, hence the null
        // checks where it is used.
        if (hasHorse)
            window.horse().SetParent(tree.Find("Panel")!, keepWorld: false);
        return Ui.asWindow(window, tree);
    }

    private SceneObject horse()
    {
        UIHorseProfile profile = m_horseProfile = new UIHorseProfile();
        Box card = Ui.box("Horse", RectTransform.TopBar(118f, 32f, 32f, 56f), Theme.Row,
            profile.m_portrait = Ui.portrait("Picture", RectTransform.LeftBar(150f, 6f, 6f, 8f)),
            profile.m_imgGender = Ui.gender(RectTransform.At(Anchor.TopLeft, 168f, -22f, 36f, 36f)),
            profile.m_txtName = Ui.label("Name", RectTransform.TopBar(40f, 212f, 20f, 20f), "", 27f, Theme.Ink, Anchor.Left, FontWeight.Black),
            profile.m_grade = Ui.horseGrade("Grade", RectTransform.At(Anchor.BottomLeft, 172f, 22f, 200f, 26f)));
        // A player can choose the name, so it is shown as plain text and not read as markup.
        profile.m_txtName.HasMarkup = false;
        card.Owner.Add(profile);
        return card.Owner;
    }
}
