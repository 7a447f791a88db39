/*
 * Checks for each country that its races lie on the land of the map drawing and at least one
 * marker's width apart, with the outline taken from the first path of the SVG file.
 */
using System.Text.RegularExpressions;
using Fernhoof.Base;
using Fernhoof.Races;
using SkiaSharp;

namespace Fernhoof.Tests;

public partial class RacePlacesTests : HorseFixture
{
    /// <summary>A marker is 17 wide on the drawing.</summary>
    private const float Room = 17f;

    [Test]
    public void racesLieOnLandAndLeaveEachOtherRoom([Range(1, 15)] int country)
    {
        GameTableHelper tables = GameTableHelper.instance;
        string drawing = tables.getRow<ResourceRow>(eTable.Resource, tables.getRow<TournamentRow>(eTable.Tournament, country)!.mapSpriteId)!.filename;
        string svg = File.ReadAllText(Path.Combine(SourceTree.Root, $"content/icons/countries/{drawing}.svg"));
        using SKPath land = SKPath.ParseSvgPathData(Outline().Match(svg).Groups[1].Value);

        List<RaceMapRow> places = [.. tables.getTable<RaceTable>(eTable.Race).getRowsByTournamant(country).Select(race => tables.getRow<RaceMapRow>(eTable.RaceMap, race)!)];

        Assert.That(places, Is.Not.Empty);
        Assert.That(places.Where(place => !land.Contains(place.x, place.y)).Select(static place => place.id), Is.Empty, "in the sea");
        // Each place is compared with those of a lower id, so it never meets itself, and of a pair
        // too close only the higher id is reported.
        Assert.That(places.Where(place => places.Any(other => other.id < place.id && SKPoint.Distance(new(other.x, other.y), new(place.x, place.y)) < Room)).Select(static place => place.id), Is.Empty, "on top of another");
    }

    /// <summary>
    /// The space in front keeps attributes that merely end in d, such as id, from matching.
    /// </summary>
    [GeneratedRegex(" d=\"([^\"]+)\"")]
    private static partial Regex Outline();
}
