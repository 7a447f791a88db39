/*
 * Plays through the photo mode of the farm as a player would: "Photo" begins it, a touch on a
 * horse's bubble calls the horse, and "Shutter" can be touched once it stands ready. Besides the
 * plain course, the tests break off at various moments and check that camera, buttons and photo
 * mode are as before. Each one makes its own FarmVisit and lets it run before the first click.
 * RunUntil returns false when its time is up, which some tests expect.
 */
using System.Numerics;
using Engine.Canvas;
using Engine.Hosting;
using Engine.Input;
using Engine.Rendering;
using Fernhoof.Base;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class PhotoRoadTests
{
    [Test]
    public void aHorsePosesAndItsPicturesAreKept()
    {
        // The folder is a static setting that outlives the farm, so the test turns to one of its
        // own before the visit and remembers the earlier one to put back.
        string before = AppInfo.PicturesFolder, folder = Directory.CreateTempSubdirectory("pictures").FullName;
        AppInfo.PicturesFolder = folder;
        using var visit = new FarmVisit();
        HeadlessHost host = visit.host;
        host.Run(1f);
        // Noted before the photo mode moves the camera, to compare with when the farm is back.
        var (place, view) = (Camera.Main!.Transform.Position, Camera.Main.FieldOfView);

        host.Click("Photo");
        host.Run(0.5f);
        host.Click("UIHorseEventIcon");
        Assert.That(host.RunUntil(() => host.CanTouch("Shutter"), 40f), Is.True, "the horse never comes");
        Assert.That(host.CanTouch("Menu"), Is.False, "the farm's buttons would be in the picture");
        host.Click("Front");
        host.Run(0.5f);
        // For the view from the front the camera hangs on another object, so it has a parent.
        Assert.That(Camera.Main.Owner.Parent, Is.Not.Null, "the camera does not come to the horse's face");

        host.Click("Shutter");
        Assert.That(host.RunUntil(() => host.CanTouch("Save"), 5f), Is.True, "there is no picture");
        // Both within one second of the clock.
        for (int i = 0; i < 2; i++)
        {
            host.Click("Save");
            Assert.That(host.RunUntil(() => host.CanTouch("Center"), 2f), Is.True, "the player is not told");
            // The notice about the saved picture has to be touched away before "Save" can be
            // clicked again.
            host.Click("Center");
            host.Run(0.5f);
        }

        // The second picture must not replace the first, even though the clock shows the same
        // second for both.
        Assert.That(Directory.GetFiles(folder, "*.png"), Has.Length.EqualTo(2));
        // The first "Close" puts away the picture and leads back to the camera; the second leaves
        // the photo mode, after which the camera needs time to travel home.
        host.Click("Close");
        host.Run(0.5f);
        Assert.That(host.CanTouch("Shutter"), Is.True, "the next picture can't be taken");
        host.Click("Close");
        host.Run(5f);
        Assert.That(host.CanTouch("Menu"), Is.True);
        Assert.That(Vector3.Distance(Camera.Main.Transform.Position, place), Is.LessThan(0.1f), "the farm is seen from another place");
        Assert.That(Camera.Main.FieldOfView, Is.EqualTo(view));
        AppInfo.PicturesFolder = before;
        Directory.Delete(folder, recursive: true);
    }

    [Test]
    public void homeLeadsBackToTheWholeFarm([Values] bool isWished)
    {
        using var visit = new FarmVisit();
        HeadlessHost host = visit.host;
        host.Run(1f);
        host.Click("Photo");
        host.Run(0.5f);
        host.Click("UIHorseEventIcon");
        host.RunUntil(() => host.CanTouch("Shutter"), 40f);
        host.Click("Shutter");
        host.RunUntil(() => host.CanTouch("Home"), 5f);
        // The wish begins only when the picture is taken, so going home has to fulfil it. The
        // player is then told so, and the farm's buttons can be touched after that notice is gone.
        if (isWished)
            HorseEventHandler.instance.startEvent(eItemEvent.TakePicture, isEndEvent: true);
        host.Click("Home");
        if (isWished)
        {
            Assert.That(host.RunUntil(() => host.CanTouch("Center"), 5f), Is.True, "the horse wished for it in vain");
            host.Click("Center");
        }

        Assert.That(host.RunUntil(() => host.CanTouch("Race") && host.CanTouch("Menu"), 20f), Is.True);
        Assert.That(host.CanTouch("Shutter"), Is.False);
    }

    [Test]
    public void whoChangesHisMindWhileTheHorseComesCanAskAgain()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        // The second "Photo" calls off the horse that is coming, the third begins anew. The short
        // steps of 0.2 keep the horse on its way in between.
        foreach (string button in (string[])["Photo", "Bubble", "Photo", "Photo", "Bubble"])
            visit.click(button, seconds: 0.2f);

        Assert.That(visit.host.RunUntil(() => visit.host.CanTouch("Shutter"), 40f), Is.True);
    }

    [Test]
    public void escapeCallsOffTheHorseThatIsComing()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        visit.click("Photo");
        visit.click("Bubble", seconds: 0.2f);
        visit.host.Key(Key.Escape);
        // Time enough for a horse that was not called off to arrive and bring up the camera.
        visit.host.Run(10f);
        Assert.That((visit.host.CanTouch("Menu"), visit.host.CanTouch("Shutter")), Is.EqualTo((true, false)));
    }

    [Test]
    public void aHorseThatIsComingDisturbsNobodyWhoReads()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        foreach (string button in (string[])["Photo", "Bubble", "Quests"])
            visit.click(button);
        // The horse has time to arrive while the quests are open; the camera must not open over
        // them.
        visit.host.Run(10f);
        Assert.That((visit.host.CanTouch("UIQuestWindow/Panel/Close"), visit.host.CanTouch("Shutter")), Is.EqualTo((true, false)));

        // The missed horse must leave nothing behind that keeps the next one from being called.
        foreach (string button in (string[])["UIQuestWindow/Panel/Close", "Photo", "Bubble"])
            visit.click(button);
        Assert.That(visit.host.RunUntil(() => visit.host.CanTouch("Shutter"), 40f), Is.True, "nobody can be photographed any more");
    }

    /// <summary>Else the horses would go on offering themselves, and no day would begin, until he puts the camera away.</summary>
    [TestCase("Quests")]
    [TestCase("Missions")]
    [TestCase("Gifts")]
    public void whoOpensAWindowHasPutTheCameraAway(string window)
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        visit.click("Photo");
        visit.click(window);
        Assert.That(GameUIHelper.getInstance().isCurrentWindow(eResource.UIFarmMainMiddle), Is.False);
        // Escape closes the window and leads back to the farm, which must not take up the photo
        // mode again.
        visit.host.Key(Key.Escape);
        visit.host.Run(2f);
        Assert.That(GameUIHelper.getInstance().isCurrentWindow(eResource.UIFarmMainMiddle));
        Assert.That(visit.host.World.FindComponent<IFarmMiddle>()!.isPhotoMode, Is.False);
    }

    [Test]
    public void whoGoesToBreedInsteadFindsTheFarmAsItWas()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        Vector3 place = Camera.Main!.Transform.Position;
        foreach (string button in (string[])["Photo", "Bubble", "Menu", "Breeding"])
            visit.click(button);
        visit.host.Run(10f);
        // For the pair the camera has to sit exactly on its parent. A shift left over from the
        // photo mode would show here as a local position other than zero.
        Assert.That(Camera.Main.Transform.LocalPosition, Is.EqualTo(Vector3.Zero), "the pair is seen from somewhere else");
        visit.host.Key(Key.Escape);
        visit.host.Run(5f);
        Assert.That(Vector3.Distance(Camera.Main.Transform.Position, place), Is.LessThan(0.1f));
    }

    /// <summary>The horse was still on its way. It has been called off: its picture would open by itself later.</summary>
    [TestCase("Menu", "Play")]
    [TestCase("Menu", "Call")]
    [TestCase("Condition")]
    [TestCase("Horse")]
    public void whoTurnsToAHorseInsteadTakesNoPictureAfterwards(params string[] instead)
    {
        using var visit = new FarmVisit(horseCount: 5);
        visit.host.Run(1f);
        foreach (string button in (string[])["Photo", "Bubble", .. instead])
            visit.click(button, 0.3f);
        // Waits until what was chosen instead has taken the place of the farm's main window, as
        // the horse may have to walk there first.
        Assert.That(visit.host.RunUntil(static () => !GameUIHelper.getInstance().isCurrentWindow(eResource.UIFarmMainMiddle), 30f), Is.True);
        visit.host.Run(0.5f);
        Assert.That(visit.host.CanTouch("Shutter"), Is.False);
        visit.host.Key(Key.Escape);
        // Expects the time to run out: after the return to the farm, the camera must stay away for
        // the whole 20.
        Assert.That(visit.host.RunUntil(() => visit.host.CanTouch("Shutter"), 20f), Is.False);
    }

    [Test]
    public void theCameraLooksWhereItIsDragged([Values(-1f, 1f)] float way)
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        visit.click("Photo");
        visit.click("Bubble");
        visit.host.RunUntil(() => visit.host.CanTouch("Shutter"), 40f);
        // Lets the camera come to rest, so that the direction noted next changes through the drag
        // alone.
        visit.host.Run(4f);
        Vector3 before = Camera.Main!.Transform.Forward;

        InputState.Current.MoveTo(Screen.Size * 0.5f);
        InputState.Current.Press();
        // The press has to be noticed at the middle of the screen before the pointer moves, or
        // there would be no drag to follow.
        visit.host.Run(0.2f);
        InputState.Current.MoveTo((Screen.Size * 0.5f) + new Vector2(0f, way * 100f));
        visit.host.Run(1f);
        InputState.Current.Release();

        // Multiplying by the way turns both cases into one check: dragging by 100 must raise the
        // view by more than 0.1, and dragging by -100 must lower it by as much.
        Assert.That((Camera.Main.Transform.Forward.Y - before.Y) * way, Is.GreaterThan(0.1f));
    }
}
