namespace Fernhoof;

// Small signs that explain something when they are touched.
public static partial class Ui
{
    /// <summary>Opens the help on a topic.</summary>
    public static FaceButton help(RectTransform rect, UIHelpWindow.ePage page)
    {
        var help = new UIHelpButton { m_page = page };
        FaceButton button = iconButton("Help", rect, "mark_help", help.onClick, eButtonLook.Quiet);
        button.Owner.Add(help);
        return button;
    }

    /// <summary>Tells that a horse is worth more than before, until it is touched.</summary>
    public static UIHorseValueUpToastNotice valueUp(RectTransform rect, eHorseValueUpNotice kind)
    {
        var notice = new UIHorseValueUpToastNotice
        {
            m_valueUpNoticeType = kind,
            m_toastStringCode = kind == eHorseValueUpNotice.Sell ? "horse_worth_more" : "horse_breeds_better",
        };
        FaceButton sign = iconButton("ValueUp", rect, "mark_up", notice.onClick, eButtonLook.Go);
        sign.Owner.SetActive(false);
        return sign.Owner.Add(notice);
    }
}
