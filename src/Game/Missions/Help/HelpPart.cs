using Fernhoof.Widgets;

namespace Fernhoof.Missions;

/// <summary>The sign that leads to the help.</summary>
public static class HelpPart
{
    extension(Ui)
    {
        /// <summary>Opens the help on a topic.</summary>
        public static FaceButton help(RectTransform rect, UIHelpWindow.ePage page)
        {
            var help = new UIHelpButton { m_page = page };
            FaceButton button = Ui.iconButton("Help", rect, "mark_help", help.onClick, eButtonLook.Quiet);
            button.Owner.Add(help);
            return button;
        }
    }
}
