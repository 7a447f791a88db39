/*
 * Builds the scenery of every course in the stadium table, and of the farm, and checks that it is
 * complete and keeps clear of the track and the cameras. The tables must be initialized before any
 * row is read, so each test does that itself or through findPieces. Places are the corners of the
 * models' first level, moved into the world by the transform of their renderer. Distances from the
 * track are measured from the line between its two turning centres, at X -250 and 250.
 */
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
        // Nothing is built on this line: the query runs in the loop below, so a course that throws
        // does so there.
        IEnumerable<SceneObject> courses = GameTableHelper.instance.getRowList<StadiumRow>(eTable.Stadium).Select(static row => StadiumScenery.build(row, isSnowing: true));
        // A misspelt name throws while the tree is built.
        foreach (var scenery in courses.Append(FarmScenery.build()))
            Assert.That(scenery.GetComponentsInChildren<ModelRenderer>(includeInactive: true).Count(), Is.GreaterThan(50));
    }

    [Test]
    public void everyOpenCountryRacesOnACourseOfItsOwn()
    {
        GameTableHelper.instance.initialize(GameTables.all);
        // Makes the scenes of that assembly known before SceneNames is read below.
        Templates.Register(typeof(RaceStadiums).Assembly);
        int[] courses = [.. GameTableHelper.instance.getRowList<TournamentRow>(eTable.Tournament).Where(static country => country.active).Select(static country => country.stadiumId)];

        Assert.That(courses, Is.Unique);
        // Numbers are padded to two digits, so course 3 needs a scene called Race_03.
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
                // The distance is taken to the nearest point between the turning centres. A corner
                // at X 300, Z 120 lies 50 past a centre, which makes 130: too close. At X 100 only
                // Z counts, so Z 140 passes.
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
        // Only corners within a ring 87.5 to 92.5 from the centre line count. A piece with none
        // there gets the height 0 from DefaultIfEmpty, as Max of nothing would throw.
        foreach (var (piece, places) in findPieces())
        {
            // They ride 7 to 11 m within the inner rail, 4.4 m high.
            float highest = places.Where(static place => new Vector2(MathF.Max(MathF.Abs(place.X) - 250f, 0f), place.Z).Length() is > 87.5f and < 92.5f)
                .Select(static place => place.Y).DefaultIfEmpty().Max();
            Assert.That(highest, Is.LessThan(3.8f), piece);
        }
    }

    [Test]
    public void nothingCoversTheWinnerAtTheLine()
    {
        Templates.Register(typeof(Stadium).Assembly);
        Transform eye = Templates.Build("Model/Stadium")!.GetComponent<Stadium>()!.getCameraEndPosition()!.Transform;
        // Measures depth along the camera's view alone; how far a place lies to the side or above
        // plays no part.
        bool isSeen(Vector3 place) => Vector3.Dot(place - eye.Position, eye.Forward) > Stadium.EndViewBegins;
        // Only corners above the ground, on the inner side of the runner and within 8 of the goal
        // line can get in the way.
        bool isBeforeRunners(Vector3 place) => place.Y > 0.1f && place.Z > -98.9f && MathF.Abs(place.X - Stadium.GoalX) < 8f;

        // Hoof, elbow and cap of somebody who grazes the inner rail.
        Assert.That(new[] { new Vector3(Stadium.GoalX, 0f, -99.1f), new(Stadium.GoalX, 1.9f, -99f), new(Stadium.GoalX, 2.5f, -99.2f) }, Has.All.Matches<Vector3>(isSeen));
        // Means something only because the runner was found in view before: a view that began
        // behind the runner would let every piece pass.
        foreach (var (piece, places) in findPieces())
            Assert.That(places.Where(isBeforeRunners).Any(isSeen), Is.False, piece);
    }

    /// <summary>All that stands on the courses, with its corners.</summary>
    private static IEnumerable<(string Piece, IEnumerable<Vector3> Places)> findPieces()
    {
        // Runs as soon as the method is called, while the query below waits until somebody goes
        // through it.
        GameTableHelper.instance.initialize(GameTables.all);
        return from row in GameTableHelper.instance.getRowList<StadiumRow>(eTable.Stadium)
               from piece in StadiumScenery.build(row).GetComponentsInChildren<ModelRenderer>(includeInactive: true)
               select ($"{piece.Owner.Name} in {row.scened}", piece.Model.Parts.SelectMany(static part => part.Levels[0].Positions).Select(piece.Transform.TransformPoint));
    }
}
