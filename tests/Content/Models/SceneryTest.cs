using Engine.Rendering;

namespace Fernhoof.Tests.Content.Models;

public class SceneryTest
{
    [Test]
    public void everyPieceOfTheSurroundingsHasItsModel()
    {
        // A misspelt name throws while the tree is built.
        foreach (var scenery in new[] { FarmScenery.build(), StadiumScenery.build() })
            Assert.That(scenery.GetComponentsInChildren<ModelRenderer>(includeInactive: true).Count(), Is.GreaterThan(50));
    }
}
