/*
 * Checks that SoundPlace.of gives volume and pan as heard from the main camera, which must be in
 * the world first.
 */
using System.Numerics;
using Engine.Hosting;
using Engine.Objects;
using Engine.Rendering;
using MurvexHelper;

namespace Fernhoof.Tests;

public class SoundPlaceTests
{
    [Test]
    public void aHorseIsHeardWhereItIsSeen()
    {
        using var host = new HeadlessHost();
        host.World.Add(new SceneObject("Eye") { Tag = Camera.MainTag, Components = [new Camera()] });
        host.Run(0.1f);

        SoundPlace close = SoundPlace.of(new Vector3(-1f, 0f, 6f)), far = SoundPlace.of(new Vector3(8f, 0f, 50f)), behind = SoundPlace.of(new Vector3(-3f, 0f, -6f));
        Assert.That(close, Has.Property(nameof(SoundPlace.volume)).EqualTo(1f).And.Property(nameof(SoundPlace.pan)).Negative);
        // About 50 units away the sound is faint but not gone, while at 6 units it still has full
        // volume.
        Assert.That(far, Has.Property(nameof(SoundPlace.volume)).InRange(0.1f, 0.3f).And.Property(nameof(SoundPlace.pan)).Positive);
        Assert.That(behind.pan, Is.Negative, "left stays left when it is behind");
    }
}
