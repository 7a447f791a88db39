/*
 * Gives each canvas test its own headless world with one root canvas, and throws it away
 * afterwards. Derived tests build objects, hang them under the root with Show and then move time
 * on through Host.
 */
using Engine.Canvas;
using Engine.Canvas.Graphics;
using Engine.Hosting;
using Engine.Objects;

namespace Fernhoof.Tests.Engine.Canvas;

/// <summary>A canvas that fills a 1280 x 720 screen.</summary>
public abstract class CanvasFixture
{
    protected HeadlessHost Host = null!;
    protected SceneObject Root = null!;

    [SetUp]
    public void OpenCanvas()
    {
        Host = new HeadlessHost();
        Root = Host.World.Add(new SceneObject("Canvas", new RectTransform()) { Components = [new CanvasRoot()] });
    }

    [TearDown]
    public void CloseCanvas() => Host.Dispose();

    /// <summary>An area that the pointer meets.</summary>
    protected static SceneObject Area(string name, RectTransform rect, params Component[] components) =>
        new(name, rect) { Components = [new Image(), .. components] };

    /// <summary>
    /// Without keepWorld the rectangle counts from the canvas at once, so the numbers a test gave
    /// still hold. The node is returned so that it can be built and shown in one expression.
    /// </summary>
    protected SceneObject Show(SceneObject node)
    {
        node.SetParent(Root, keepWorld: false);
        return node;
    }
}
