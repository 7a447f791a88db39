/*
 * Builds one line of the leaderboard with placeholders for position, picture, flag, name and
 * score. build returns the component for a given place, while buildRow wraps it as a scene object
 * of fixed height with an arrival animation for lists.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

public partial class UILeaderboardScrollItem
{
    internal const float Height = 50f;

    internal static UILeaderboardScrollItem build(string name, RectTransform rect)
    {
        var row = new UILeaderboardScrollItem();
        // The highlight comes first among the children and fills the whole row; the texts and
        // pictures follow it.
        Box face = Ui.box(name, rect, Theme.Row with { Radius = 14f },
            row.objMyEffect = Ui.box("Mine", RectTransform.Fill(), Theme.RowChosen with { Radius = 14f }).Owner,
            row.userPositionText = Ui.label("Position", RectTransform.LeftBar(40f, left: 4f), "", 24f, Theme.InkSoft, Anchor.Center, FontWeight.Black),
            row.userPictureImage = Ui.icon("Picture", RectTransform.At(Anchor.Left, 46f, 0f, 40f, 40f), "avatar_01"),
            row.userFlagImage = Ui.icon("Flag", RectTransform.At(Anchor.Left, 90f, 0f, 28f, 28f), null),
            row.userNameText = Ui.label("Name", RectTransform.Fill(123f, 2f, 127f, 3f), "", 20f, Theme.Ink, Anchor.Left),
            row.userScoreText = Ui.label("Score", RectTransform.RightBar(88f, right: 38f), "", 20f, Theme.Ink, Anchor.Right, FontWeight.Black),
            Ui.icon("Coin", RectTransform.At(Anchor.Right, -6f, 0f, 28f, 28f), "Gold"));
        // Names are shown as they are written, so that characters in them are not read as
        // formatting.
        row.userNameText.HasMarkup = false;
        // Hidden until the row turns out to be the player's own.
        row.objMyEffect.SetActive(false);
        return face.Owner.Add(row);
    }

    /// <summary>A row for lists, which swells when it is told to.</summary>
    internal static SceneObject buildRow()
    {
        SceneObject row = build("Player", new RectTransform { SizeDelta = new(0f, Height) }).Owner;
        // Starts disabled, so a new row stands still until the animator is switched on; the clip
        // then grows it from 0.9 to full size in half a second.
        row.Add(new StateAnimator
        {
            DefaultState = "Arrive",
            States = { ["Arrive"] = new Clip(0.5f).Scale(row, 0.9f, 1f, Ease.BackOut) },
            Enabled = false,
        });
        return row;
    }
}
