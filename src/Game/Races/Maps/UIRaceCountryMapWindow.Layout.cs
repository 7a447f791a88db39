/*
 * Puts the map window together: the strip of countries on the left with its buttons and name
 * plate, and the card of the chosen race on the right. build fills the window's fields while it
 * makes the widgets and ties the buttons to the window's methods. initialize then uses those
 * fields without a null check, so they must be set here.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceCountryMapWindow
{
    private static readonly BoxStyle s_sea = new() { Radius = 28f, Top = Color.Hex(0x7FD0F5), Bottom = Color.Hex(0x4FA6E8), Border = Color.White, BorderWidth = 5f, Rays = 0.06f };

    [Template("UI/Prefab/UIRaceCountryMapWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UIRaceCountryMapWindow();
        ScrollRect strip = Ui.shelf("Countries", RectTransform.Fill(5f, 5f, 5f, 5f), 0f);
        // Pages stand edge to edge without padding, since the scroll view counts on even steps:
        // with 15 pages one step is 1/14 of the way, just one page width. A page has no height of
        // its own and is stretched to the strip.
        HorizontalLayout pages = strip.Content.Owner.GetComponent<HorizontalLayout>()!;
        (pages.Padding, pages.ChildHeight) = (default, ChildSize.Fill);
        // One builder for each country, in the order of the table rows. Page 0 is country 1, and
        // OnChange relies on that when it adds FirstCountry to a page index.
        window.m_countryView = strip.Owner.Add(new UIRaceCountryMapScrollView
        {
            m_itemPrefabs = [.. Enumerable.Range(FirstCountry, LastCountry - FirstCountry + 1).Select<int, Func<SceneObject>>(country => () => UIRaceCountryMap.build(country))],
        });

        // The map takes 810 and this card 404 of the 1234 in the middle, which leaves a gap of 20.
        // Whoever changes one width must change the others.
        SceneObject race = UIRaceCountryProfile.build(RectTransform.RightBar(404f));
        window.m_countryProfile = race.GetComponent<UIRaceCountryProfile>()!;
        Box mark = Ui.count("Gift", RectTransform.At(Anchor.TopRight, 10f, 10f, 30f, 30f), "!", out _);
        window.m_giftMark = mark.Owner;
        window.m_previous = Ui.iconButton("Previous", RectTransform.At(Anchor.BottomLeft, 18f, 18f, 64f, 64f), "mark_back", window.OnPrev);
        // As a child of the button the mark moves with it, while markGifts still switches it on
        // its own.
        mark.Owner.SetParent(window.m_previous.Owner, keepWorld: false);
        return Ui.asWindow(window, Ui.screen("UIRaceCountryMapWindow", StringHelper.get("label_race"), window.onClose,
            Ui.group("Middle", new RectTransform { AnchorMin = new(0.5f, 0f), AnchorMax = new(0.5f, 1f), SizeDelta = new(1234f, -40f) },
                Ui.box("Map", RectTransform.LeftBar(UIRaceCountryMap.Wide + 10f), s_sea,
                    strip,
                    Ui.box("Country", RectTransform.At(Anchor.TopLeft, 20f, -18f, 300f, 58f), Theme.Pill,
                        window.m_flag = Ui.icon("Flag", RectTransform.At(Anchor.Left, 14f, 0f, 46f, 46f), null),
                        window.m_name = Ui.bold("Name", RectTransform.Fill(70f, 2f, 76f, 4f), "", 26f, Color.Hex(0x161B52), Anchor.Left),
                        window.m_count = Ui.label("Count", RectTransform.RightBar(60f, right: 16f), "", 20f, Color.White.WithAlpha(0.8f), Anchor.Right)),
                    UIWayToWindow.on(
                        Ui.iconButton("World", RectTransform.At(Anchor.TopRight, -92f, -16f, 64f, 64f), "mark_world", window.onWorld, eButtonLook.Calm, tip: "label_world_map"), eResource.UIRaceWorldMapWindow),
                    Ui.iconButton("Tournaments", RectTransform.At(Anchor.TopRight, -18f, -16f, 64f, 64f), "mark_menu", window.onTournaments, eButtonLook.Calm, tip: "label_tournaments"),
                    window.m_previous,
                    window.m_next = Ui.iconButton("Next", RectTransform.At(Anchor.BottomRight, -18f, 18f, 64f, 64f), "mark_next", window.OnNext)),
                race)));
    }
}
