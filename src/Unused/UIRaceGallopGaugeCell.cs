namespace Fernhoof.Unused;

/// <summary>One cell of a gauge that is filled in steps, on the ground that shows where it will be.</summary>
public sealed record UIRaceGallopGaugeCell(SceneObject cell, SceneObject background)
{
    public void show()
    {
        cell.SetActive(true);
        background.SetActive(true);
    }

    public void hide()
    {
        cell.SetActive(false);
        background.SetActive(false);
    }
}
