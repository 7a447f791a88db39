using System.Numerics;

namespace Fernhoof;

public partial class UIRaceCountryMap
{
    internal const float Wide = 800f;

    // Where the races of a country lie, as shares of its page. Neighbouring countries differ.
    private static readonly Vector2[][] s_roads =
    [
        [new(0.14f, 0.36f), new(0.31f, 0.6f), new(0.5f, 0.38f), new(0.68f, 0.62f), new(0.86f, 0.4f)],
        [new(0.13f, 0.62f), new(0.32f, 0.4f), new(0.52f, 0.6f), new(0.7f, 0.34f), new(0.87f, 0.58f)],
        [new(0.16f, 0.3f), new(0.26f, 0.62f), new(0.48f, 0.5f), new(0.66f, 0.3f), new(0.84f, 0.56f)],
    ];

    internal static SceneObject build(int country)
    {
        var map = new UIRaceCountryMap { m_eCountry = country };
        TournamentRow? row = GameTableHelper.instance.getRow<TournamentRow>(eTable.Tournament, country);
        Image land = Ui.icon("Land", RectTransform.Fill(60f, 20f, 60f, 20f), null);
        land.Sprite = GameResourceHelper.getInstance().getSprite(row?.mapSpriteId ?? 0);
        SceneObject page = Ui.group(FormattableString.Invariant($"Country{country}"), new RectTransform { SizeDelta = new(Wide, 0f) }, land);
        Vector2[] road = s_roads[country % s_roads.Length];
        UILineControl?[] lines = [null, .. road.Skip(1).Select((place, i) => new SceneObject($"Line{i + 1}", RectTransform.Fill()).Add(new UILineControl { from = road[i], to = place }))];
        foreach (UILineControl? line in lines)
            line?.Owner.SetParent(page, keepWorld: false);
        map.m_raceItem = [.. road.Select((place, i) => UIRaceCountryItem.create(place, lines[i]))];
        foreach (UIRaceCountryItem item in map.m_raceItem)
            item.Owner.SetParent(page, keepWorld: false);
        return page.Add(map).Owner;
    }
}
