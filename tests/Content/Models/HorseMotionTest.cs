/*
 * Poses the built horse model at chosen moments and measures where its hooves, joints and leg
 * bones are. The model is loaded once for all tests from the artifacts folder, so the assets must
 * have been built before; if loading fails, every test here fails. Each test makes its own
 * animator, so shape, bend and clip do not leak from one to another. To look at an exact moment, a
 * test sets state.Time and calls Update(0), which poses the skeleton without moving time on, and
 * only then reads Locate or PlacementOf.
 */
using System.Numerics;
using Engine.Animation.Skeletal;
using Engine.Resources;
using Fernhoof.Horses;

namespace Fernhoof.Tests.Content.Models;

/// <summary>Plays the finished horse, as the build left it, and watches its feet and bones.</summary>
public class HorseMotionTest
{
    private const float Frame = 1 / 60f;

    private static readonly ModelFile s_horse =
        ModelFile.Load(Path.Combine(SourceTree.Root, "artifacts/assets/models/horse.model"));

    [TestCase("FastWalk", "")]
    [TestCase("Trot", "")]
    [TestCase("RaceFastRun", "")]
    [TestCase("FoalWalk", "foal")]
    public void plantedHoovesStayWhereTheyAre(string clipName, string shape)
    {
        var animator = s_horse.CreateAnimator();
        if (shape != "")
            animator.Shape = s_horse.FindShape(shape)!;
        var state = animator.Play(clipName)!;
        // A shape with another reach covers another distance with the same clip, so the pace of
        // the clip is scaled by it.
        float pace = state.Clip.Pace * animator.Shape.Reach;
        var sole = s_horse.Soles.First(point => point.Name == "foreL_hoof");
        float landing = state.Clip.Events.First(item => item.Name == "hoof" && item.Text == "foreL").Time;

        // The middle of the contact: every gait here stands on a hoof for at least a fifth of its cycle.
        float from = landing + 0.04f * state.Clip.Duration, to = landing + 0.17f * state.Clip.Duration;
        // The first pose gives the place that all later ones are compared with.
        state.Time = from;
        animator.Update(0);
        float planted = animator.Locate(sole).Z;
        for (float time = from; time < to; time += 0.01f)
        {
            state.Time = time;
            animator.Update(0);
            var place = animator.Locate(sole);
            // The animation runs on the spot, so a planted hoof glides backwards at the pace of
            // the horse. Adding the way travelled cancels that: at a pace of 2, a hoof seen 0.2
            // further back after 0.1 s has not slid.
            Assert.That(place.Z + pace * (time - from), Is.EqualTo(planted).Within(0.03f), $"slides at {time} s");
            Assert.That(place.Y, Is.InRange(-0.01f, 0.05f), $"leaves the ground at {time} s");
        }
    }

    [TestCase("foreL_hoof")]
    [TestCase("hindR_hoof")]
    public void hoovesStayPlantedOnACurve(string hoof)
    {
        const float radius = 2f;
        var animator = s_horse.CreateAnimator();
        var state = animator.Play("FastWalk")!;
        var sole = s_horse.Soles.First(point => point.Name == hoof);
        // The event names the leg only, such as foreL, which is how the name of the hoof begins.
        float landing = state.Clip.Events.First(item => item.Name == "hoof" && hoof.StartsWith(item.Text, StringComparison.Ordinal)).Time;

        // Both are measured against the same circle. The unbent walk is the yardstick: its hooves
        // slide on the curve, and bending by 1 / 2 = 0.5 has to take away more than half of that.
        float straight = slideOf(0f), bent = slideOf(1f / radius);
        Assert.That(bent, Is.LessThan(straight * 0.5f));

        // How far the hoof gets over the ground while the horse walks round to the right.
        float slideOf(float bend)
        {
            animator.Bend = bend;
            // Compares two moments, 4 and 50 hundredths of a cycle after landing, and not the path
            // between them.
            return Vector3.Distance(placeAt(landing + (0.04f * state.Clip.Duration)), placeAt(landing + (0.5f * state.Clip.Duration)));
        }

        Vector3 placeAt(float time)
        {
            state.Time = time;
            animator.Update(0);
            float turned = time * state.Clip.Pace / radius;
            // Puts the centre of the circle at the origin, then turns the hoof by the angle walked
            // so far, which is way over radius: 1 unit of way on a radius of 2 is half a radian.
            // Height is dropped, so only movement over the ground counts.
            return Vector3.Transform(animator.Locate(sole) - new Vector3(radius, 0f, 0f), Matrix4x4.CreateRotationY(turned)) with { Y = 0f };
        }
    }

    [TestCase("Idle", "FastWalk")]
    [TestCase("FastWalk", "Run")]
    [TestCase("RaceRun", "RaceFastRun")]
    [TestCase("RaceFastRun", "RaceIdle")]
    public void crossFadesAreNoFasterThanTheClipsThemselves(string from, string to)
    {
        // The quicker of the two clips sets the limit, with a quarter to spare: if it turns a bone
        // by 0.2 radians in a frame, the fade must stay below 0.25.
        float fastest = Math.Max(fastestTurn(from, null), fastestTurn(to, null));
        Assert.That(fastestTurn(from, to), Is.LessThan(fastest * 1.25f));
    }

    [Test]
    public void aSleepingFoalLiesOnTheGround()
    {
        var animator = s_horse.CreateAnimator();
        animator.Shape = s_horse.FindShape("foal")!;
        animator.Play("FoalSleep");
        animator.Update(0);

        // Joints lie inside the flesh: a little above the ground, and the middle of the body by half its height.
        foreach (string joint in (string[])["foreL_lower", "foreL_cannon", "hindL_cannon", "hindL_pastern"])
            Assert.That(heightOf(joint), Is.InRange(0.02f, 0.1f), joint);
        // The root has only an upper limit, unlike the leg joints, which must not sink into the
        // ground either.
        Assert.That(heightOf("root"), Is.LessThan(0.25f));

        float heightOf(string bone) => animator.PlacementOf(Array.IndexOf(animator.Skeleton.Names, bone)).Translation.Y;
    }

    [Test]
    public void everyAnimationOfTheGameHasItsClip()
    {
        // Clips are found by the exact name of the enum's member, so a new member fails here until
        // the model has a clip called the same.
        var missing = Enum.GetNames<eHorseAnimation>().Where(name => name != nameof(eHorseAnimation.None))
            .Where(name => !s_horse.Clips.Any(clip => clip.Name == name));
        Assert.That(missing, Is.Empty);
    }

    [Test]
    public void horsesMoveAsFastAsTheirFeet()
    {
        // Once the lines with # are gone, the first one left must be the headings, as the columns
        // are looked up there by name.
        string[][] lines = [.. File.ReadLines(Path.Combine(SourceTree.Root, "content/tables/HorseAnimationTable.tsv"))
            .Where(line => !line.StartsWith('#')).Select(line => line.Split('\t'))];
        int clipColumn = Array.IndexOf(lines[0], "clipName"), speedColumn = Array.IndexOf(lines[0], "moveSpeed");
        foreach (string[] cells in lines.Skip(1))
        {
            float speed = float.Parse(cells[speedColumn], System.Globalization.CultureInfo.InvariantCulture);
            var clip = s_horse.Clips.First(item => item.Name == cells[clipColumn]);
            float reach = clip.Name.StartsWith("Foal", StringComparison.Ordinal) ? s_horse.FindShape("foal")!.Reach : 1;
            // Rows with a speed of 0 are not compared, yet their clip must exist, or First throws
            // above. For a speed of 2, anything from 1.8 to 2.2 passes.
            if (speed > 0)
                Assert.That(clip.Pace * reach, Is.EqualTo(speed).Within(10).Percent, clip.Name);
        }
    }

    // The largest turn of a leg bone between two frames, in radians.
    private static float fastestTurn(string first, string? second)
    {
        var animator = s_horse.CreateAnimator();
        int[] legs = [.. Enumerable.Range(0, animator.Skeleton.Count).Where(bone => animator.Skeleton.Names[bone].StartsWith("fore", StringComparison.Ordinal) || animator.Skeleton.Names[bone].StartsWith("hind", StringComparison.Ordinal))];
        animator.Play(first);
        // Half a second in, the first clip is in full motion, so a fade does not start from its
        // opening pose.
        animator.Update(0.5f);
        if (second != null)
            animator.Play(second);

        float fastest = 0;
        // Taken after the second clip is started but before the next update, so a jump in the very
        // first frame of the fade is counted.
        var last = legs.Select(bone => turnOf(animator, bone)).ToArray();
        for (int frame = 0; frame < 60; frame++)
        {
            animator.Update(Frame);
            for (int i = 0; i < legs.Length; i++)
            {
                var turn = turnOf(animator, legs[i]);
                // The dot product of two rotations is the cosine of half the angle between them:
                // 0.995 gives about 0.1, doubled 0.2 radians. Abs is needed because q and -q are
                // the same rotation, and Min because rounding above 1 would make Acos return NaN.
                fastest = Math.Max(fastest, 2 * MathF.Acos(Math.Min(1, Math.Abs(Quaternion.Dot(turn, last[i])))));
                last[i] = turn;
            }
        }

        return fastest;
    }

    private static Quaternion turnOf(PoseAnimator animator, int bone) => Quaternion.CreateFromRotationMatrix(animator.PlacementOf(bone));
}
