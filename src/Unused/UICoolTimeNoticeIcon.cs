/*
 * Builds a clock button with the notice component on the button's own object, so that a touch
 * reaches onClick and disposes of the notice; m_icon gives callers access to the picture.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>Tells of a timer that has ended, until it is touched.</summary>
public class UICoolTimeNoticeIcon : PoolObject
{
    public Image m_icon = null!;

    public void onClick() => Dispose();

    [Template("UI/Prefab/UICoolTimeNoticeIcon")]
    private static SceneObject build()
    {
        var notice = new UICoolTimeNoticeIcon();
        FaceButton button = Ui.iconButton("UICoolTimeNoticeIcon", new RectTransform { SizeDelta = new(56f) }, "icon_clock", notice.onClick, eButtonLook.Quiet, tip: "label_ok");
        notice.m_icon = button.icon;
        return button.Owner.Add(notice).Owner;
    }
}
