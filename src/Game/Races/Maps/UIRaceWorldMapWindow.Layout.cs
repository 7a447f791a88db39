/*
 * Lays out the world map: the sea with six continents on the left and the panels of their best
 * riders on the right. build walks s_lands once and makes for each entry a picture, a sign and,
 * except for the first, a line from the sign before it. Places are written in map pixels from the
 * upper left, and share and at turn them into anchors. The arrays m_world and m_worldRank follow
 * the order of s_lands.
 */
using System.Numerics;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceWorldMapWindow
{
    /// <summary>
    /// Used twice: as the width of the rider card and, with a gap of 14, as the right margin of the
    /// sea. Of 1234 this leaves the sea 816, enough for the map's 784.
    /// </summary>
    private const float RanksWide = 404f;

    private static readonly BoxStyle s_sea = new() { Radius = 28f, Top = Color.Hex(0x7FD0F5), Bottom = Color.Hex(0x4FA6E8), Border = Color.White, BorderWidth = 5f, Rays = 0.06f };

    // Middle and side of each picture, as tools/maps prints them, and the sign of its continent, from the upper left of a map of this size.
    private static readonly Vector2 s_map = new(784f, 457f);

    /// <summary>
    /// The order matters: each continent is joined by a line to the entry before it, and the rider
    /// panels take their turns in this order.
    /// </summary>
    private static readonly (eContinental land, string picture, Vector2 middle, float side, Vector2 sign)[] s_lands =
    [
        (eContinental.NorthAmerica, "world_northamerica", new(168f, 141f), 357f, new(128f, 146f)),
        (eContinental.SouthAmerica, "world_southamerica", new(237f, 357f), 198f, new(244f, 330f)),
        (eContinental.Europe, "world_europe", new(400f, 112f), 189f, new(420f, 128f)),
        (eContinental.Asia, "world_asia", new(597f, 167f), 376f, new(604f, 146f)),
        (eContinental.Oseania, "world_oceania", new(679f, 358f), 150f, new(655f, 372f)),
        (eContinental.Africa, "world_africa", new(400f, 291f), 199f, new(400f, 262f)),
    ];

    [Template("UI/Prefab/UIRaceWorldMapWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UIRaceWorldMapWindow();
        SceneObject map = Ui.group("Lands", new RectTransform { SizeDelta = s_map });
        SceneObject lines = Ui.group("Lines", RectTransform.Fill());
        SceneObject signs = Ui.group("Signs", RectTransform.Fill());
        window.m_world = new UIRaceWorldScrollItem[s_lands.Length];
        for (int i = 0; i < s_lands.Length; i++)
        {
            var (land, picture, middle, side, sign) = s_lands[i];
            // The land comes before its sign, because the sign keeps the land's component to
            // uncover it when the continent opens.
            SceneObject shape = UIRaceWorldScrollItem.buildLand(picture, at(middle, new(side)));
            shape.SetParent(map, keepWorld: false);
            // For i = 1 the line runs from the sign at (128, 146) to the one at (244, 330).
            CanvasGroup? line = i == 0 ? null : buildLine(share(s_lands[i - 1].sign), share(sign));
            line?.Owner.SetParent(lines, keepWorld: false);
            window.m_world[i] = UIRaceWorldScrollItem.build(land, at(sign, new(172f, 52f)), shape.GetComponent<UIRaceWorldMapScrollItem>()!, line);
            window.m_world[i].Owner.SetParent(signs, keepWorld: false);
        }

        // Added after the lands, lines before signs. Later children lie on top, as the closed
        // picture does in buildLand, so the lines cross the lands and the signs cover the line
        // ends.
        lines.SetParent(map, keepWorld: false);
        signs.SetParent(map, keepWorld: false);
        // All panels fill the same place in the card; each is built transparent and shows only
        // during its turn.
        window.m_worldRank = [.. s_lands.Select(static place => UIRaceWorldRank.build(place.land, RectTransform.Fill(8f, 62f, 8f, 10f)))];
        window.m_noRiders = Ui.paragraph("Empty", RectTransform.Fill(46f, 120f, 46f, 120f), StringHelper.get("world_no_riders"), 21f, Theme.InkSoft, Anchor.Center).Owner;
        window.m_noRiders.SetActive(false);
        return Ui.asWindow(window, Ui.screen("UIRaceWorldMapWindow", StringHelper.get("label_world_map"), window.back,
            Ui.group("Middle", new RectTransform { AnchorMin = new(0.5f, 0f), AnchorMax = new(0.5f, 1f), SizeDelta = new(1234f, -40f) },
                Ui.box("Map", RectTransform.Fill(0f, 0f, RanksWide + 14f), s_sea, map),
                Ui.card("Ranks", RectTransform.RightBar(RanksWide),
                    [
                        Ui.label("Title", RectTransform.TopBar(40f, 20f, 20f, 14f), StringHelper.get("world_best_riders"), 23f, Theme.InkSoft),
                        window.m_noRiders,
                        .. window.m_worldRank.Select(static rank => rank.Owner),
                    ]))));
    }

    /// <summary>
    /// Returns the group rather than the object, so that a sign can dim its line through Alpha. The
    /// line's rectangle fills the whole map, so it must not stop the pointer, or the signs could
    /// lose their touches.
    /// </summary>
    private static CanvasGroup buildLine(Vector2 from, Vector2 to) =>
        new SceneObject("Line", RectTransform.Fill()) { Components = [new UILineControl { from = from, to = to, Color = Color.White }] }
            .Add(new CanvasGroup { StopsPointer = false });

    /// <summary>
    /// Turns map pixels into fractions of the map and flips y, since anchors count from the bottom:
    /// (400, 112) becomes about (0.51, 0.755).
    /// </summary>
    private static Vector2 share(Vector2 place) => new(place.X / s_map.X, 1f - (place.Y / s_map.Y));

    private static RectTransform at(Vector2 place, Vector2 size) => new() { Anchor = share(place), SizeDelta = size };
}
