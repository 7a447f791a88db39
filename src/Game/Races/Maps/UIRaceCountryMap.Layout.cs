/*
 * Builds one page of the map strip: a country's drawing, the road between its races, and a spot
 * beside each race for its gift. The window gives the scroll view one call of build per country.
 * Places come from table rows through findPlace, and findRoom then weighs the sides for each gift
 * against the races and the gifts already set. The items end up in m_raceItem, which initialize
 * later fills by index.
 */
using System.Numerics;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceCountryMap
{
    internal const float Wide = 800f;

    /// <summary>Of the drawings, in which the places of races are told.</summary>
    private static readonly Vector2 s_drawing = new(160f, 128f);

    /// <summary>
    /// Keeps the shape of s_drawing, 4.375 times as large both ways, so that places fit the picture
    /// without stretching.
    /// </summary>
    private static readonly Vector2 s_land = new(700f, 560f);

    /// <summary>Where the gift of a race may stand, seen from the race; the first is the best.</summary>
    private static readonly Vector2[] s_giftSides = [new(0f, -82f), new(80f, 0f), new(-80f, 0f), new(0f, 80f)];

    internal static SceneObject build(int country)
    {
        var map = new UIRaceCountryMap { m_eCountry = country };
        GameTableHelper tables = GameTableHelper.instance;
        Image drawing = Ui.icon("Drawing", RectTransform.Fill(), null);
        drawing.Sprite = GameResourceHelper.getInstance().getSprite(tables.getRow<TournamentRow>(eTable.Tournament, country)?.mapSpriteId ?? 0);
        SceneObject land = Ui.group("Land", new RectTransform { SizeDelta = s_land }, drawing);

        Vector2[] road = [.. tables.getTable<RaceTable>(eTable.Race).getRowsByTournamant(country).Select(race => findPlace(tables.getRow<RaceMapRow>(eTable.RaceMap, race)))];
        // The first race has no line, so lines and road match index by index: three races give
        // null, 0 to 1 and 1 to 2.
        UILineControl?[] lines = [null, .. road.Skip(1).Select((place, i) => new SceneObject($"Line{i + 1}", RectTransform.Fill()).Add(new UILineControl { from = road[i], to = place }))];
        foreach (UILineControl? line in lines)
            line?.Owner.SetParent(land, keepWorld: false);

        // All races are in the list before the first gift is placed, so a gift also keeps away
        // from races further along.
        List<Vector2> taken = [.. road.Select(static place => place * s_land)];
        foreach ((Vector2 place, UILineControl? line) in road.Zip(lines))
        {
            Vector2 middle = place * s_land;
            // Of equal sides the first wins. For a race at height 100 the first side lies at 18,
            // below the 30 that findRoom asks for, and scores 0, so a free side 80 away is taken.
            Vector2 gift = s_giftSides.MaxBy(side => findRoom(middle + side, taken));
            taken.Add(middle + gift);
            map.m_raceItem.Add(UIRaceCountryItem.create(place, gift, line));
        }

        foreach (UIRaceCountryItem item in map.m_raceItem)
            item.Owner.SetParent(land, keepWorld: false);
        return Ui.group(FormattableString.Invariant($"Country{country}"), new RectTransform { SizeDelta = new(Wide, 0f) }, land).Add(map).Owner;
    }

    /// <summary>How far the nearest thing is. More than enough counts as enough.</summary>
    private static float findRoom(Vector2 spot, List<Vector2> taken) =>
        spot.Y < 30f ? 0f : MathF.Min(84f, taken.Min(other => Vector2.Distance(spot, other)));

    /// <summary>
    /// The height is flipped, as the table counts it from the other edge: 40 and 32 become 0.25 and
    /// 0.75. A race without a row lands in the centre.
    /// </summary>
    private static Vector2 findPlace(RaceMapRow? row) => row is null ? new(0.5f) : new(row.x / s_drawing.X, 1f - (row.y / s_drawing.Y));
}
