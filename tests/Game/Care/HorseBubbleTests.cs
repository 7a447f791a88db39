using System.Numerics;
using Engine.Canvas;
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Care;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Client;

namespace Fernhoof.Tests;

public class HorseBubbleTests
{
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
        farm.host.Run(1f);
        UIHorseEventIcon icon = farm.host.World.FindComponents<UIHorseEventIcon>().Single(each => each.itemUuid == horse.horseUuid);
        SceneObject spot = farm.host.World.Add(new SceneObject("Spot"));
        icon.initialize(new UIHorseEventIconData { horseUuid = horse.horseUuid, positionDummy = spot });
        SceneObject bubble = icon.Owner.Find("Bubble")!;

        int seen = 0;
        var hidden = new List<string>();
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
                    Vector2 point = CanvasRoot.WorldToScreen(Vector3.Lerp(bubble.Rect().Position, corner, 0.65f));
                    if (farm.host.World.Canvases.Pointer.FindTarget(point)?.IsPartOf(bubble) != true)
                        hidden.Add($"{farm.host.World.Canvases.Pointer.FindTarget(point)?.Path ?? "nothing"} at {x}, {z}");
                }
            }
        }

        Assert.That(seen, Is.GreaterThan(50));
        Assert.That(hidden, Is.Empty, string.Join('\n', hidden));
    }
}
