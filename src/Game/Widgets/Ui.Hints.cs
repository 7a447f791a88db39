using Fernhoof.Horses;

namespace Fernhoof.Widgets;

// Small signs that explain something when they are touched.
public static partial class Ui
{
    /// <summary>Says what a part is, or does, when the pointer rests on it. What it said before is replaced.</summary>
    public static T tip<T>(T part, string textCode)
        where T : Component
    {
        if (part.GetComponent<UITip>() is { } known)
            known.m_textCode = textCode;
        else
            part.Owner.Add(new UITip { m_textCode = textCode });
        // The pointer only finds what stops it.
        if (part.GetComponent<Graphic>() is { } graphic)
            graphic.IsTarget = true;
        return part;
    }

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
        FaceButton sign = iconButton("ValueUp", rect, "mark_up", notice.onClick, eButtonLook.Go, notice.m_toastStringCode);
        sign.Owner.SetActive(false);
        return sign.Owner.Add(notice);
    }
}
