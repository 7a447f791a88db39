/*
 * Puts together the overlay of the farm's screen and decides from which step of the player's
 * progress each part is there. `build` makes the `UIFarmMainMiddle` component first and wires the
 * buttons to its methods, then creates the other parts and registers them with `UIFarmWays`. Most
 * parts are wrapped by `hold`, so the way is switched on the wrapper while the part inside keeps
 * its own active state. The component later gathers its parts from the finished tree, inactive
 * ones included, so a part hidden here is still initialized and told of messages.
 */
using Fernhoof.Care;
using Fernhoof.Farm;
using Fernhoof.Rewards;
using Fernhoof.Season;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

public partial class UIFarmMainMiddle
{
    [Template("UI/Prefab/UIFarmMainMiddle")]
    private static SceneObject build()
    {
        var middle = new UIFarmMainMiddle();
        Box alarm = Ui.toast("Alarm", RectTransform.At(Anchor.Top, 0f, -127f, 420f, 44f), "", out Label text);
        middle.m_coolTimeAlarm = alarm.Owner.Add(new UIFarmCoolTimeAlarm { m_text = text });
        alarm.Owner.SetActive(false);
        // Starts hidden and is switched by `checkPresent` alone. It also lies in the side column,
        // which is a way of its own, so it is seen only when both are active.
        FaceButton present = Ui.iconButton("Present", new RectTransform { SizeDelta = new(0f, 62f) }, "Cash", middle.onPresent, eButtonLook.Magic, "present_title");
        // Seen only while something waits.
        Ui.count("Badge", RectTransform.At(Anchor.TopRight, 8f, 8f, 30f, 30f), "!", out _).Owner.SetParent(present.Owner, keepWorld: false);
        middle.m_presentButton = present.Owner;
        middle.m_presentButton.SetActive(false);

        Box photo = Ui.box("Photo", RectTransform.At(Anchor.TopLeft, 332f, -108f, 50f, 50f), Theme.button(eButtonLook.Quiet));
        Image camera = Ui.icon("Icon", RectTransform.Fill(9f, 7f, 9f, 11f), "mark_camera");
        camera.Owner.SetParent(photo.Owner, keepWorld: false);
        // One camera image is registered for both states, with a different colour for on and off,
        // so no second icon is needed.
        middle.m_photo = photo.Owner.Add(new UIToggleButton { m_onClick1 = middle.onTakePicture });
        middle.m_photo.m_on.add(camera, Theme.Star);
        middle.m_photo.m_off.add(camera, Theme.Ink);
        Ui.tip(photo, "hint_photo");
        middle.m_debug = Ui.column("Debug", new RectTransform { SizeDelta = new(200f, 120f) }, 8f, fits: true,
            Ui.button("Chest", new RectTransform { SizeDelta = new(200f, 50f) }, "Chest", middle.onDebugOpenChestWindow, eButtonLook.Quiet),
            Ui.button("Crash", new RectTransform { SizeDelta = new(200f, 50f) }, "Crash", middle.onDebugCrash, eButtonLook.Quiet),
            Ui.button("Store", new RectTransform { SizeDelta = new(200f, 50f) }, "Store", middle.onFireStore, eButtonLook.Quiet));
        middle.m_debug.SetActive(false);

        SceneObject chests = UIFarmChests.build(), crowns = placeCrowns(), offers = UIFarmOffers.create();
        SceneObject season = UISeasonPassButton.build(new RectTransform { SizeDelta = new(0f, 114f) });
        SceneObject gifts = UILoginRewardButton.build(RectTransform.At(Anchor.TopRight, -24f, -404f, 66f, 66f));
        SceneObject income = UIFarmMainIncomeButton.build(RectTransform.At(Anchor.BottomRight, -24f, 118f, 236f, 88f));
        // Above the chests, along the edge: the horses are what one came to see.
        SceneObject side = Ui.column("Side", RectTransform.At(Anchor.BottomLeft, 24f, 218f, UIFarmChestOpen.Side, 0f), 6f, fits: true, middle.m_presentButton, season);
        // `add` hides a way at once, and `UIFarmWays` touches its ways again only when the step
        // changes. They are therefore all added before the component joins the tree; one added
        // later would stay hidden until the next change. A newcomer at level 2 with 45 percent is
        // at step 245: crowns (240) are there, the photo button (280) is not.
        var ways = new UIFarmWays();
        ways.add(hold("Chests", chests), UIFarmWays.AfterLesson);
        ways.add(hold("Income", income), UIFarmWays.AfterLesson);
        ways.add(side, UIFarmWays.AfterLesson);
        ways.add(hold("Photo", middle.m_photo), UIFarmWays.Photo);
        ways.add(hold("Crowns", crowns), UIFarmWays.Crowns);
        ways.add(hold("Gifts", gifts), UIFarmWays.Gifts);
        // Lies inside the side column, so it needs both: the column opens at 100, the season
        // button at 330.
        ways.add(season, UIFarmWays.Season);
        ways.add(hold("Offers", offers), UIFarmWays.Offers);
        // The wrappers made by `hold` are what goes into the tree, hence `Parent!`; it is set only
        // because `hold` has already run for those parts.
        return new SceneObject("UIFarmMainMiddle", RectTransform.Fill())
        {
            Components = [middle, ways],
            Children =
            [
                Ui.group("Bubbles", RectTransform.Fill()).Add(new UIHorseEventIcons()),
                UIFarmMainMiddleMission.build(RectTransform.At(Anchor.TopLeft, 24f, -168f, 292f, 142f)),
                chests.Parent!, offers.Parent!, income.Parent!, side, crowns.Parent!, gifts.Parent!, middle.m_photo.Owner.Parent!,
                middle.m_coolTimeAlarm, middle.m_debug,
            ],
        };
    }

    /// <summary>A place that is hidden as a whole: what lies in it comes and goes for reasons of its own.</summary>
    private static SceneObject hold(string name, SceneObject part) => Ui.group(name + "Way", RectTransform.Fill(), part);

    /// <summary>
    /// Takes the crown panel from its template and overrides only anchor and position; the rest
    /// stays as the template has it.
    /// </summary>
    private static SceneObject placeCrowns()
    {
        SceneObject panel = Templates.Build("UI/Prefab/UICrownRewardFarmPanel")!;
        RectTransform rect = panel.Rect();
        (rect.Anchor, rect.AnchoredPosition) = (new(0.5f, 1f), new(-130f, -46f));
        return panel;
    }
}
