/*
 * Builds the widget tree of one chest place and wires its parts into the fields that UIBoxProfile
 * switches later. Icon and picture lie on the same spot, and showModel turns the icon off once a
 * model is there. A ready chest sways during the first 0.6 of each 1.6 loop; at 0.05 the swing is
 * about 7 * (1 - 0.083) = 6.4.
 */
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public partial class UIBoxProfile
{
    internal const float Wide = 92f;
    internal const float High = 104f;

    /// <summary>The chest that comes for a break is opened by its own button.</summary>
    internal static UIBoxProfile build(string name, RectTransform rect, bool isForBreak = false)
    {
        var profile = new UIBoxProfile { m_icon = Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, -4f, 72f, 72f), null) };
        SceneObject picture = new("Picture", RectTransform.At(Anchor.Top, 0f, 4f, 88f, 88f)) { Components = [new RawImage { IsTarget = false, Enabled = false }] };
        profile.m_model = picture.Add(new UIChestPicture());
        // The clip below turns the icon and the picture alike, so whichever of them is visible
        // sways.
        SceneObject icon = Ui.centred(profile.m_icon);
        Ui.centred(picture);
        profile.m_start = strip("Start", Theme.button(eButtonLook.Calm), StringHelper.get("chest_start"), out _);
        // Only this strip's label is kept, because showTime rewrites it; the other two have fixed
        // texts.
        profile.m_going = strip("Going", Theme.Pill, "", out profile.m_time!);
        profile.m_end = strip("End", Theme.button(eButtonLook.Go), StringHelper.get("label_open"), out _);
        profile.m_gem = Ui.box("Gem", RectTransform.At(Anchor.TopRight, 6f, 6f, 52f, 26f), Theme.Pill,
            Ui.icon("Icon", RectTransform.At(Anchor.Left, 0f, 0f, 26f, 26f), "Cash"),
            profile.m_cost = Ui.bold("Cost", RectTransform.Fill(24f, 1f, 5f, 1f), "", 17f)).Owner;

        // A ready chest can hardly wait.
        profile.m_end.Add(new StateAnimator
        {
            DefaultState = "Ready",
            States = { ["Ready"] = new Clip(1.6f) { Loops = true }.Track(time => icon.Transform.LocalEuler = picture.Transform.LocalEuler = new(0f, 0f, time < 0.6f ? MathF.Sin(time * 31.4f) * 7f * (1f - (time / 0.6f)) : 0f)) },
        });
        Box ground = Ui.box(name, rect, Theme.Place, icon, picture, profile.m_start, profile.m_going, profile.m_end, profile.m_gem);
        profile.m_openButton = UIMissionGoal.on(Ui.pressable(ground, profile.OnClickBox), 1, eMission.OpenBox);
        // Only the break chest gets m_ads; elsewhere it stays null and show() skips it. It fills
        // the whole ground, so while it is shown a tap anywhere on the chest means OnClickAds.
        if (isForBreak)
        {
            Button play = Ui.tapArea("Ads", RectTransform.Fill(), profile.OnClickAds);
            Ui.box("Mark", RectTransform.At(Anchor.TopRight, 6f, 6f, 36f, 36f), Theme.button(eButtonLook.Magic, isRound: true),
                Ui.icon("Icon", RectTransform.Fill(8f, 6f, 8f, 10f), "mark_play")).Owner.SetParent(play.Owner, keepWorld: false);
            profile.m_ads = play.Owner;
            profile.m_ads.SetParent(ground.Owner, keepWorld: false);
        }

        return ground.Owner.Add(profile);
    }

    /// <summary>
    /// All three strips share the same bar at the bottom, so each starts hidden and show() lights
    /// at most one. They are no targets, which leaves the tap to the button on the ground.
    /// </summary>
    private static SceneObject strip(string name, BoxStyle style, string text, out Label label)
    {
        label = Ui.bold("Text", RectTransform.Fill(4f, 1f, 4f, 5f), text, 18f);
        Box strip = Ui.box(name, RectTransform.BottomBar(32f, 4f, 4f, 2f), style with { Radius = 14f, LipHeight = MathF.Min(style.LipHeight, 4f) }, label);
        strip.IsTarget = false;
        strip.Owner.SetActive(false);
        return strip;
    }
}
