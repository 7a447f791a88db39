using System.Numerics;
using Engine.Objects;
using Engine.Rendering;
using Engine.Resources;
using Fernhoof.Base;
using Fernhoof.Home;
using Fernhoof.Races;
using Fernhoof.Start;

namespace Fernhoof.Tests.Content.Models;

public class SceneryTest
{
    [Test]
    public void everyPieceOfTheSurroundingsHasItsModel()
    {
        GameTableHelper.instance.initialize(GameTables.all);
        IEnumerable<SceneObject> courses = GameTableHelper.instance.getRowList<StadiumRow>(eTable.Stadium).Select(static row => StadiumScenery.build(row, isSnowing: true));
        // A misspelt name throws while the tree is built.
        foreach (var scenery in courses.Append(FarmScenery.build()))
            Assert.That(scenery.GetComponentsInChildren<ModelRenderer>(includeInactive: true).Count(), Is.GreaterThan(50));
    }

    [Test]
    public void everyOpenCountryRacesOnACourseOfItsOwn()
    {
        GameTableHelper.instance.initialize(GameTables.all);
        Templates.Register(typeof(RaceStadiums).Assembly);
        int[] courses = [.. GameTableHelper.instance.getRowList<TournamentRow>(eTable.Tournament).Where(static country => country.active).Select(static country => country.stadiumId)];

        Assert.That(courses, Is.Unique);
        Assert.That(courses.Select(static course => $"Race_{course:D2}"), Is.SubsetOf(Templates.SceneNames));
    }

    [Test]
    public void noMountainStandsOnTheTrack()
    {
        GameTableHelper.instance.initialize(GameTables.all);
        foreach (StadiumRow row in GameTableHelper.instance.getRowList<StadiumRow>(eTable.Stadium))
        {
            var horizon = StadiumScenery.build(row).Find("Horizon")!;
            foreach (var piece in horizon.GetComponentsInChildren<ModelRenderer>(includeInactive: true))
            {
                var places = piece.Model.Parts.SelectMany(static part => part.Levels[0].Positions).Select(piece.Transform.TransformPoint);
                // The track lies around two points, the centres of its turns.
                float nearest = places.Min(static place => new Vector2(MathF.Max(MathF.Abs(place.X) - 250f, 0f), place.Z).Length());
                Assert.That(nearest, Is.GreaterThan(135f), $"{piece.Owner.Name} in {row.scened}");
            }
        }
    }

    [Test]
    public void nothingStandsInTheWayOfTheCamerasBesideTheRunners()
    {
        GameTableHelper.instance.initialize(GameTables.all);
        foreach (StadiumRow row in GameTableHelper.instance.getRowList<StadiumRow>(eTable.Stadium))
        {
            foreach (var piece in StadiumScenery.build(row).GetComponentsInChildren<ModelRenderer>(includeInactive: true))
            {
                var places = piece.Model.Parts.SelectMany(static part => part.Levels[0].Positions).Select(piece.Transform.TransformPoint);
                // They ride 7 to 11 m within the inner rail, 4.4 m high.
                float highest = places.Where(static place => new Vector2(MathF.Max(MathF.Abs(place.X) - 250f, 0f), place.Z).Length() is > 87.5f and < 92.5f)
                    .Select(static place => place.Y).DefaultIfEmpty().Max();
                Assert.That(highest, Is.LessThan(3.8f), $"{piece.Owner.Name} in {row.scened}");
            }
        }
    }
}
