/*
 * Checks that UINotificationHelper refreshes a badge once per request, however many of the asked
 * types it tells, and passes over hidden, unconcerned and destroyed ones. The nested Badge
 * overrides refresh to count its calls, which the test reads from Looks.
 */
using Engine.Objects;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class BadgeTests : InterfaceFixture
{
    [Test]
    public void badgesThatCanBeSeenLookOnceHoweverManyThingsTheyTell()
    {
        var badges = new UINotificationHelper();
        Host.World.Add(new SceneObject("Badges") { Components = [badges] });
        Badge seen = add(eNotification.Mission, eNotification.Quest);
        Badge hidden = add(eNotification.Mission);
        hidden.Owner.SetActive(false);
        Badge other = add(eNotification.Box);
        // Looks made while the badges come to life do not matter, so the counters go back to zero
        // after this frame.
        Host.Frame();
        (seen.Looks, hidden.Looks, other.Looks) = (0, 0, 0);

        // The first badge tells both types and would count 2 if it were refreshed for each.
        badges.refresh([(int)eNotification.Mission, (int)eNotification.Quest]);
        Assert.That((seen.Looks, hidden.Looks, other.Looks), Is.EqualTo((1, 0, 0)));

        badges.setActive((int)eNotification.Mission, isActive: true);
        Assert.That((seen.isActive(), other.isActive()), Is.EqualTo((true, false)));

        seen.Owner.Destroy();
        Host.Frame();
        // Quest was one of the destroyed badge's types, so its counter would rise if the helper
        // still held it.
        badges.refresh((int)eNotification.Quest);
        Assert.That(seen.Looks, Is.EqualTo(1), "one that is gone");
    }

    private Badge add(params eNotification[] types)
    {
        var badge = new Badge { m_types = [.. types], m_icon = new SceneObject("Icon") { ActiveSelf = false } };
        Host.World.Add(new SceneObject("Button") { Components = [badge], Children = [badge.m_icon] });
        return badge;
    }

    private sealed class Badge : UINotification
    {
        public int Looks { get; set; }

        public override void refresh() => Looks++;
    }
}
