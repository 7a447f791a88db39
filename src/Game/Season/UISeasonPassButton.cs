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
        FaceButton face = Ui.button("SeasonPass", RectTransform.Fill(), StringHelper.get("label_season_pass"), way.onClick, eButtonLook.Magic);
        Label text = face.text;
        (text.Size, text.Align) = (21f, Anchor.Left);
        (text.Rect().OffsetMin, text.Rect().OffsetMax) = (new(62f, 10f), new(-14f, -4f));
        Image icon = Ui.icon("Icon", RectTransform.At(Anchor.Left, 8f, 2f, 50f, 50f), "icon_season_pass_premium");
        icon.Owner.SetParent(face.Owner, keepWorld: false);
        Label time = Ui.bold("Time", RectTransform.At(Anchor.Bottom, 0f, -24f, 180f, 26f), "", 18f);

        // It hides the button between two seasons, so it can't stand on it.
        SceneObject place = Ui.group("Season", rect, face, time);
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
