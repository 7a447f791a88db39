/*
 * Builds the spark from a glow, a core and a turning star, with a trail next to them. Only core
 * and trail go into m_colored, so setColor leaves glow and star as they are.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceGallopThrowParticle
{
    [Template("UI/Prefab/UIRaceGallopThrowParticle")]
    private static SceneObject build()
    {
        var spark = new UIRaceGallopThrowParticle { m_resultColor = new() { perfect = Theme.Star, good = Color.Hex(0x8CF07A) } };
        Graphic glow = disc("Glow", 44f, 0.35f), core = disc("Core", 26f, 1f);
        Image star = Ui.icon("Star", new RectTransform { SizeDelta = new(40f) }, "mark_star");
        star.Owner.Add(new StateAnimator { DefaultState = "Turn", States = { ["Turn"] = new Clip(0.6f) { Loops = true }.Turn(star, 0f, -360f, Ease.Linear) } });
        // Groups what shrinks at the end. The trail stays outside, so the scale of this group does
        // not touch it.
        spark.m_particle = Ui.group("Particle", new RectTransform { SizeDelta = new(44f) }, glow, core, star);
        Trail trail = new SceneObject("Trail", new RectTransform { SizeDelta = new(44f) }).Add(new Trail());
        spark.m_colored.AddRange([core, trail]);
        return new("UIRaceGallopThrowParticle", new RectTransform { SizeDelta = new(44f) }) { Components = [spark], Children = [trail, spark.m_particle] };
    }

    /// <summary>
    /// A ring whose width equals its whole size has no hole left, which makes it a disc.
    /// </summary>
    private static Graphic disc(string name, float size, float alpha)
    {
        Graphic disc = new SceneObject(name, new RectTransform { SizeDelta = new(size) }).Add(new RingArt { width = size });
        disc.Color = Color.White.WithAlpha(alpha);
        return disc;
    }
}
