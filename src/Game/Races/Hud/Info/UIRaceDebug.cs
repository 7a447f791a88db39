/*
 * Builds a panel that shows the speed, gallop and acceleration of the player's horse, with three
 * buttons for the speed meter, the camera and a new start. build makes the labels, hands them to
 * the component and leaves the panel switched off. OnStart looks up one speed to compare with, and
 * OnUpdate rewrites the three lines.
 */
using System.Globalization;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The numbers of the player's horse, for whoever tunes races. Players never see it.</summary>
public partial class UIRaceDebug : Component
{
    private MyHorseStat m_myHorseStat = null!;
    /// <summary>
    /// Stays 0 when there is no course data or no record for the track's length.
    /// </summary>
    private float m_usualSpeed;

    /// <summary>
    /// Belongs to the button marked "speed": it restarts nothing, but calls the mediator's
    /// setEnableSpeedMeter. Without a race interface it does nothing.
    /// </summary>
    public void onRestart() => UIScene.instance<UIRaceScene>()?.mediator.setEnableSpeedMeter();

    /// <summary>From the stalls once more, with the same field.</summary>
    public void onStartAgain()
    {
        RaceHorseHelper.instance.restart();
        RaceHorseHelper.instance.beginRunCase();
    }

    public void onCameraChange()
    {
        if (WorldScene.instance<RaceScene>() is null || RaceHorseHelper.instance.getCamera() is not { } camera)
            return;

        // Any mode other than FollowHorse leads back to FollowHorse, so the button also gets out
        // of modes it can't choose itself.
        camera.setCameraMode(camera.getCameraMode() == eMode.FollowHorse ? eMode.Backward : eMode.FollowHorse, null);
    }

    /// <summary>What good runners do over this way, to compare with.</summary>
    protected override void OnStart()
    {
        // Looked up once, so the figure to compare with stays the same while the numbers beside it
        // change.
        if (RaceCourse.data is { } race && GameTableHelper.instance.getRow<RaceFurlongTimeRecordRow>(eTable.RaceFurlongTimeRecord, (int)race.trackLength) is { } row)
            m_usualSpeed = row.getRandRaceFurlongTimeRecord().calcRaceHorseStat(race.trackLength).speed;
    }

    protected override void OnUpdate()
    {
        if (WorldScene.instance<RaceScene>() is null || RaceHorseHelper.instance.getMyHorse() is not { } horse)
            return;

        RaceMyHorseStat stat = horse.getMyHorseStat();
        // Both speeds are shown as the game counts them, not in km/h. The invariant culture keeps
        // the decimal point the same in every language.
        m_myHorseStat.speed.Text = string.Create(CultureInfo.InvariantCulture, $"speed : {horse.getTotalSpeed():0.0} / {m_usualSpeed:0.0}");
        m_myHorseStat.gallop.Text = string.Create(CultureInfo.InvariantCulture, $"gallop : {stat.gallop}");
        m_myHorseStat.accel.Text = string.Create(CultureInfo.InvariantCulture, $"accel : {stat.acceleration}");
    }

    internal static SceneObject build()
    {
        var stat = new MyHorseStat(text("speed", 0), text("gallop", 1), text("accel", 2));
        var debug = new UIRaceDebug { m_myHorseStat = stat };
        Box panel = Ui.box("Debug", RectTransform.At(Anchor.Left, 16f, -60f, 220f, 196f), Theme.Toast, stat.speed, stat.gallop, stat.accel,
            Ui.button("Meter", RectTransform.At(Anchor.BottomLeft, 8f, 8f, 98f, 40f), "speed", debug.onRestart, eButtonLook.Calm),
            Ui.button("Camera", RectTransform.At(Anchor.BottomRight, -8f, 8f, 98f, 40f), "camera", debug.onCameraChange, eButtonLook.Calm),
            Ui.button("Again", RectTransform.BottomBar(40f, 8f, 8f, 54f), "start again", debug.onStartAgain, eButtonLook.Calm));
        panel.Owner.Add(debug);
        panel.Owner.SetActive(false);
        return panel;
    }

    private static Label text(string name, int line) => Ui.bold(name, RectTransform.TopBar(28f, 12f, 8f, 8f + (line * 28f)), "", 18f, align: Anchor.Left);

    private sealed record MyHorseStat(Label speed, Label gallop, Label accel);
}
