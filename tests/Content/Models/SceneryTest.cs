using Engine.Objects;
using Engine.Rendering;
using Engine.Resources;

namespace Fernhoof.Tests.Content.Models;

public class SceneryTest
{
    [Test]
    public void everyPieceOfTheSurroundingsHasItsModel()
    {
        GameTableHelper.instance.initialize();
        IEnumerable<SceneObject> courses = GameTableHelper.instance.getRowList<StadiumRow>(eTable.Stadium).Select(static row => StadiumScenery.build(row, isSnowing: true));
        // A misspelt name throws while the tree is built.
        foreach (var scenery in courses.Append(FarmScenery.build()))
            Assert.That(scenery.GetComponentsInChildren<ModelRenderer>(includeInactive: true).Count(), Is.GreaterThan(50));
    }

    [Test]
    public void everyOpenCountryRacesOnACourseOfItsOwn()
    {
        GameTableHelper.instance.initialize();
        Templates.Register(typeof(RaceStadiums).Assembly);
        int[] courses = [.. GameTableHelper.instance.getRowList<TournamentRow>(eTable.Tournament).Where(static country => country.active).Select(static country => country.stadiumId)];

        Assert.That(courses, Is.Unique);
        Assert.That(courses.Select(static course => $"Race_{course:D2}"), Is.SubsetOf(Templates.SceneNames));
    }
}
