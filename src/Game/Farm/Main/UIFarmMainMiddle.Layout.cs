/*
 * Builds the object tree of the farm's middle screen in code. The component is made first, because
 * the buttons take its methods as handlers and the parts are kept in its fields; component and
 * parts are then put under one root. The alarm, the present button and the debug column start
 * hidden.
 */
namespace Fernhoof;

public partial class UIFarmMainMiddle
{
    [Template("UI/Prefab/UIFarmMainMiddle")]
    private static SceneObject build()
    {
        var middle = new UIFarmMainMiddle();
        Box alarm = Ui.toast("Alarm", RectTransform.At(Anchor.Top, 0f, -127f, 420f, 44f), "", out Label text);
        middle.m_coolTimeAlarm = alarm.Owner.Add(new UIFarmCoolTimeAlarm { m_text = text });
        alarm.Owner.SetActive(false);
        middle.m_presentButton = Ui.iconButton("Present", RectTransform.At(Anchor.BottomRight, -24f, 124f, 66f, 66f), "Cash", middle.onPresent, eButtonLook.Magic).Owner;
        middle.m_presentButton.SetActive(false);

        Box photo = Ui.box("Photo", RectTransform.At(Anchor.TopLeft, 332f, -108f, 50f, 50f), Theme.button(eButtonLook.Quiet));
        Image camera = Ui.icon("Icon", RectTransform.Fill(9f, 7f, 9f, 11f), "mark_camera");
        // With keepWorld false the icon's insets count from the button: 50 less 9 and 9 across,
        // and 50 less 7 and 11 down, leaves 32 by 32.
        camera.Owner.SetParent(photo.Owner, keepWorld: false);
        middle.m_photo = photo.Owner.Add(new UIToggleButton { m_onClick1 = middle.onTakePicture });
        // The same image is entered for on and off, so the toggle changes its colour and not the
        // picture.
        middle.m_photo.m_on.add(camera, Theme.Star);
        middle.m_photo.m_off.add(camera, Theme.Ink);
        // The button is built in any case, so m_photo is set even where the camera window's
        // resource doesn't exist and the button stays hidden.
        photo.Owner.SetActive(UIWayToWindow.exists(eResource.UICameraModeWindow));
        middle.m_debug = Ui.column("Debug", new RectTransform { SizeDelta = new(200f, 120f) }, 8f, fits: true,
            Ui.button("Chest", new RectTransform { SizeDelta = new(200f, 50f) }, "Chest", middle.onDebugOpenChestWindow, eButtonLook.Quiet),
            Ui.button("Crash", new RectTransform { SizeDelta = new(200f, 50f) }, "Crash", middle.onDebugCrash, eButtonLook.Quiet),
            Ui.button("Store", new RectTransform { SizeDelta = new(200f, 50f) }, "Store", middle.onFireStore, eButtonLook.Quiet));
        middle.m_debug.SetActive(false);
        return new SceneObject("UIFarmMainMiddle", RectTransform.Fill())
        {
            Components = [middle],
            Children =
            [
                Ui.group("Bubbles", RectTransform.Fill()).Add(new UIHorseEventIcons()), UIFarmChests.build(), UIFarmOffers.create(),
                UIFarmMainMiddleMission.build(RectTransform.At(Anchor.TopLeft, 24f, -180f, 292f, 150f)),
                UIFarmMainIncomeButton.build(RectTransform.At(Anchor.BottomRight, -104f, 118f, 262f, 88f)),
                UISeasonPassButton.build(RectTransform.At(Anchor.TopLeft, 24f, -344f, 206f, 62f)),
                placeCrowns(), UILoginRewardButton.build(RectTransform.At(Anchor.TopRight, -24f, -404f, 66f, 66f)),
                middle.m_coolTimeAlarm, middle.m_photo, middle.m_presentButton, middle.m_debug,
            ],
        };
    }

    private static SceneObject placeCrowns()
    {
        // The template has to be known by this name, as the result is used without a null check.
        SceneObject panel = Templates.Build("UI/Prefab/UICrownRewardFarmPanel")!;
        // Only anchor and position are replaced, to 130 left of the top centre and 46 down; the
        // size stays as the template made it.
        RectTransform rect = panel.Rect();
        (rect.Anchor, rect.AnchoredPosition) = (new(0.5f, 1f), new(-130f, -46f));
        return panel;
    }
}
