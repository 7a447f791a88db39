/*
 * Builds the farm's entry to the season pass: a button with picture, name and badge, and a label
 * for the time left. Pressing it opens the season pass window, while UISeasonPassNotification is
 * given the button, the badge and the label's cooldown to control.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>The way to the season pass, on the farm while a season runs.</summary>
public class UISeasonPassButton : Component
{
    public void onClick() => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIGameWindowData
    {
        resourceId = eResource.UISeasonPassWindow,
    });

    internal static UISeasonPassButton build(RectTransform rect)
    {
        var way = new UISeasonPassButton();
        FaceButton face = Ui.iconButton("SeasonPass", RectTransform.Fill(), "icon_season_pass_premium", way.onClick, eButtonLook.Magic);
        // The picture ends 60 above the bottom edge, clear of the name, which covers 9 to 47
        // there.
        RectTransform picture = face.icon.Rect();
        (picture.OffsetMin, picture.OffsetMax) = (new(16f, 60f), new(-16f, -3f));
        Label name = Ui.bold("Text", RectTransform.BottomBar(38f, 4f, 4f, 9f), StringHelper.get("label_season_pass"), 16f);
        name.LineSpacing = 0.85f;
        name.Owner.SetParent(face.Owner, keepWorld: false);
        Label time = Ui.bold("Time", RectTransform.TopBar(22f, 2f, 2f, 44f), "", 15f);

        // It hides the button between two seasons, so it can't stand on it.
        SceneObject place = Ui.group("Season", rect, face, time);
        // The badge carries a fixed exclamation mark and no number, so its label isn't kept.
        Box dot = Ui.count("Badge", RectTransform.At(Anchor.TopRight, 8f, 8f, 30f, 30f), "!", out _);
        dot.Owner.SetParent(face.Owner, keepWorld: false);
        place.Add(new UISeasonPassNotification
        {
            m_types = [eNotification.SeasonPass],
            m_icon = dot,
            m_seasonPassButton = face,
            m_coolTime = time.Owner.Add(new UISeasonPassCoolTime { m_coolTimeText = time }),
        });
        return place.Add(way);
    }
}
