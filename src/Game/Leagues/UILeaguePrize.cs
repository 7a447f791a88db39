/*
 * Shows one place and its prize as a row. build lays out the rank on the left and the prize with a
 * coin on the right, and SetPrize writes both numbers into labels that are empty until then.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

/// <summary>What a place in a league race earns.</summary>
public class UILeaguePrize : Component
{
    private Label m_rank = null!;
    private Label m_prize = null!;

    public void SetPrize(int rank, int prize)
    {
        m_rank.Text = StringHelper.getCommaInt(rank);
        m_prize.Text = StringHelper.getCommaInt(prize);
    }

    [Template("UI/Prefab/UILeaguePrize")]
    private static SceneObject build()
    {
        var prize = new UILeaguePrize();
        // The labels are assigned while the box's arguments are evaluated, so prize already holds
        // both when it is added to the box.
        return Ui.box("Prize", new RectTransform { SizeDelta = new(0f, 39f) }, Theme.Row with { Radius = 12f },
            prize.m_rank = Ui.label("Rank", RectTransform.LeftBar(40f, left: 12f), "", 20f, Theme.InkSoft, Anchor.Center, FontWeight.Black),
            prize.m_prize = Ui.label("Gold", RectTransform.Fill(60f, 2f, 48f, 3f), "", 20f, Theme.Ink, Anchor.Right, FontWeight.Black),
            Ui.icon("Coin", RectTransform.At(Anchor.Right, -12f, 0f, 28f, 28f), "Gold")).Owner.Add(prize);
    }
}
