/*
 * Checks that the care bubble over a horse can be reached by the player's touch. Both tests build
 * a FarmVisit, give the first horse an ailment, find icons by horse uuid and initialize them again
 * with a dummy object as their position, so that the test decides where a bubble belongs. The
 * first test moves that dummy over a grid of places at several window sizes; the second puts two
 * icons next to a button and compares distances. The window size is static state, so it is put
 * back after each test.
 */
using System.Numerics;
using Engine.Canvas;
using Engine.Objects;
using Engine.Rendering;
using Fernhoof.Base;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;

namespace Fernhoof.Tests;

public class HorseBubbleTests
{
    /// <summary>
    /// Without this the size set by the last case would stay in force for whatever test runs next.
    /// </summary>
    [TearDown]
    public void restore() => Screen.Resize(1280, 720);

    /// <summary>Wherever a hurt horse stands that is seen, its bubble lies under nothing else and inside the window.</summary>
    [TestCase(1024, 768)]
    [TestCase(1280, 720)]
    [TestCase(1680, 720)]
    public void canAlwaysBeTouched(int width, int height)
    {
        using var farm = new FarmVisit(horseCount: 2);
        Screen.Resize(width, height);
        FarmHorse horse = farm.horses[0];
        ItemHelper.instance.findSelectHorseByUuid(horse.horseUuid)!.itemEvent = eItemEvent.Disease;
        // The bubble would be on its way round the other one now and then.
        farm.horses[1].suspendLife();
        farm.host.Run(1f);
        UIHorseEventIcon icon = farm.host.World.FindComponents<UIHorseEventIcon>().Single(each => each.itemUuid == horse.horseUuid);
        SceneObject spot = farm.host.World.Add(new SceneObject("Spot"));
        // From here on the icon takes its place from the spot, so the loops below can leave the
        // horse itself alone.
        icon.initialize(new UIHorseEventIconData { horseUuid = horse.horseUuid, positionDummy = spot });
        SceneObject bubble = icon.Owner.Find("Bubble")!;

        int seen = 0;
        var hidden = new List<string>();
        // Nine rows of 33 columns make 297 places, with a row every 2 units and a column every
        // 0.75.
        for (float z = -4f; z <= 12f; z += 2f)
        {
            for (float x = -12f; x <= 12f; x += 0.75f)
            {
                spot.Transform.Position = new(x, 2.2f, z);
                // Whatever way the bubble has to go, it is there then.
                farm.host.Run(2.2f);
                Vector2 place = CanvasRoot.WorldToScreen(icon.Rect().Position);
                if (place.X < 0f || place.Y < 0f || place.X > width || place.Y > height)
                    continue;

                seen++;
                foreach (Vector3 corner in bubble.Rect().GetWorldCorners())
                {
                    // The probe lies 65 percent of the way to the corner, so the outermost rim may
                    // be covered: a corner 40 units off is probed at 26.
                    Vector2 point = CanvasRoot.WorldToScreen(Vector3.Lerp(bubble.Rect().Position, corner, 0.65f));
                    // With no target the left side is null, which also differs from true, so a
                    // probe that hits nothing counts as hidden.
                    if (farm.host.World.Canvases.Pointer.FindTarget(point)?.IsPartOf(bubble) != true)
                        hidden.Add($"{farm.host.World.Canvases.Pointer.FindTarget(point)?.Path ?? "nothing"} at {x}, {z}");
                }
            }
        }

        // An empty list proves nothing if the bubble was hardly ever in the window, hence the
        // minimum of places.
        Assert.That(seen, Is.GreaterThan(50));
        Assert.That(hidden, Is.Empty, string.Join('\n', hidden));
    }

    [Test]
    public void staysNearAHorseBehindAButtonAndClearOfItsNeighbour()
    {
        using var farm = new FarmVisit(horseCount: 2);
        ItemHelper.instance.findSelectHorseByUuid(farm.horses[0].horseUuid)!.itemEvent = eItemEvent.RaceInjury;
        farm.host.Run(1f);
        Vector2 button = TouchFinder.PointOn(farm.host.World.Find("SeasonPass")!);
        UIHorseEventIcon hurt = put(farm.horses[0], button - new Vector2(40f, 10f)), healthy = put(farm.horses[1], button + new Vector2(240f, -10f));
        farm.host.Run(3f);

        // A shift of at least 1 proves that the bubble gave way to the button, and at most 140
        // that it stayed near its horse.
        Assert.That(hurt.shift.Length(), Is.InRange(1f, 140f));
        Assert.That(Vector2.Distance(hurt.Rect().AnchoredPosition + hurt.shift, healthy.Rect().AnchoredPosition), Is.GreaterThan(70f));

        UIHorseEventIcon put(FarmHorse horse, Vector2 screen)
        {
            SceneObject spot = farm.host.World.Add(new SceneObject("Spot"));
            // The third component is the depth: the spot is put 15 units from the camera, under
            // the wanted screen point.
            spot.Transform.Position = Camera.Main!.ScreenToWorld(new Vector3(screen, 15f));
            UIHorseEventIcon icon = farm.host.World.FindComponents<UIHorseEventIcon>().Single(each => each.itemUuid == horse.horseUuid);
            icon.initialize(new UIHorseEventIconData { horseUuid = horse.horseUuid, positionDummy = spot });
            return icon;
        }
    }
}
