using Fernhoof.Client;
using Fernhoof.Shop;

namespace Fernhoof.Tests;

public class OfferTests
{
    [Test]
    public void offersThatEndInTheSameSecondAllGo()
    {
        using var farm = new FarmVisit();
        foreach (int bundle in new[] { 60101, 60202 })
            FarmHorseController.getInstance().requestBundle(bundle);
        farm.host.Run(2f);
        Assert.That(farm.host.World.FindComponents<UIItemBundleProfile>().Count(), Is.EqualTo(2));

        farm.clock.Advance(TimeSpan.FromDays(30));
        farm.host.Run(5f);
        Assert.That(farm.host.World.FindComponents<UIItemBundleProfile>(), Is.Empty);
    }
}
