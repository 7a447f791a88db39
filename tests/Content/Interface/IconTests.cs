/*
 * Checks that the icons named in the resource table exist as sprites, and that recolouring a
 * drawing reports changes that do not fit it.
 */
using Engine.Canvas.Graphics;
using Fernhoof.Content;
using Fernhoof.Content.Interface;

namespace Fernhoof.Tests.Content.Interface;

public class IconTests
{
    [Test]
    public void EveryIconThatTheTablesNameIsDrawn()
    {
        // The folder is compared as text in the third column, and the name is taken from the
        // second. Rows with fewer than three cells are passed over.
        const string iconFolder = "2";
        var missing = File.ReadLines(Path.Combine(SourceTree.Root, "content/tables/ResourceTable.tsv"))
            .Select(static line => line.Split('\t'))
            .Where(static cells => cells.Length > 2 && cells[2] == iconFolder)
            .Select(static cells => cells[1])
            .Where(static name => !Sprites.Exists(name));
        Assert.That(missing, Is.Empty);
    }

    [Test]
    public void AVariantWithAnUnknownColourOrPartIsAFault()
    {
        string file = Path.Combine(TestContext.CurrentContext.WorkDirectory, "dot.svg");
        File.WriteAllText(file, """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><circle id="dot" r="4" fill="#ff0000"/></svg>""");
        var faults = new List<ContentFault>();
        var drawing = IconDrawing.Read(file, faults.Add)!;

        // The drawing says #ff0000 and the change #FF0000: colours match whatever their case. The
        // two calls after it name a colour and a part that the drawing lacks.
        drawing.With("blue", "#FF0000=#0000ff -dot", out string? fault);
        Assert.That(fault, Is.Null);
        drawing.With("wrong", "#00ff00=#0000ff", out fault);
        Assert.That(fault, Does.Contain("#00ff00"));
        drawing.With("wrong", "+ring", out fault);
        Assert.That(fault, Does.Contain("+ring"));
    }
}
