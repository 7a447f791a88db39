/*
 * Turns the visible graphics of a world into textured quads and draws them over the current
 * picture. Prepare fills the batch's sheet, with the baker supplying the atlas parts, and tells
 * whether the result differs from what was drawn last. Draw sends that sheet to the card if
 * needed, draws it, and swaps it with the one before, so two sheets are used in turn. Draw
 * therefore relies on a Prepare before each call.
 */
using System.Numerics;
using Engine.Canvas;
using Engine.Canvas.Graphics;
using Engine.Maths;
using Engine.Objects;
using Engine.Rendering.Drawing;

namespace Engine.Rendering.Painting;

/// <summary>Draws the canvases of a world over the picture that is there. Needs an open window.</summary>
public sealed class CanvasPainter : ICanvasPainter
{
    private readonly Baker _baker = new();
    private readonly QuadBatch _batch = new();
    private readonly SheetPainter _painter = new();
    private readonly List<VisibleGraphic> _visible = [];
    private readonly TextPainter _texts;
    private readonly ImagePainter _images;
    private QuadSheet _drawn = new();
    private int _drawnRevision = -1;
    /// <summary>
    /// True when the sheet just prepared equals the last one drawn, which the sheet painter still
    /// holds.
    /// </summary>
    private bool _isLoaded;

    public CanvasPainter()
    {
        _texts = new TextPainter(_baker, _batch);
        _images = new ImagePainter(_baker, _batch);
    }

    public bool Prepare(World world)
    {
        // Has to come before anything is baked for this frame: clearing disposes the pages that
        // quads would already point to.
        _baker.MakeRoom();
        world.Canvases.Collect(_visible);
        // Pixels for each canvas unit: a window 1920 wide over a canvas of 960 units gives 2.
        float scale = Screen.Width / CanvasRoot.SizeFor(Screen.Size).X;

        _batch.Sheet.Clear();
        for (int i = CanvasSystem.FirstShown(_visible); i < _visible.Count; i++)
        {
            var (graphic, alpha, clip, _, _) = _visible[i];
            var color = graphic.Color.ToGray(graphic.GrayScale) with { A = graphic.Color.A * alpha };
            // About half of one step in 255, so nothing would be seen of it.
            if (color.A <= 0.002f)
                continue;
            var placement = new Placement(graphic.Rect(), scale);
            // Sets the place and clip for the quads that follow, whose coordinates count from the
            // graphic's upper left corner.
            _batch.Place(placement, ToPixels(clip));
            switch (graphic)
            {
                case Label label:
                    _texts.Draw(label, placement.Scale, color);
                    break;
                case Box box:
                    DrawBox(box, placement.Scale, color);
                    break;
                case Image image:
                    _images.Draw(image, placement.Scale, color);
                    break;
                case RawImage raw:
                    _images.Draw(raw, placement.Scale, color);
                    break;
                case MeshGraphic mesh:
                    DrawMesh(mesh, placement.Scale, color);
                    break;
            }
        }
        _isLoaded = _batch.Sheet.IsLike(_drawn);
        // Equal quads aren't enough: a changed revision of the card's memory also calls for
        // drawing again.
        return !_isLoaded || _drawnRevision != CardMemory.Revision;
    }

    public void Draw()
    {
        if (!_isLoaded)
            _painter.Load(_batch.Sheet);
        _painter.Draw(_batch.Sheet);
        _drawnRevision = CardMemory.Revision;
        (_drawn, _batch.Sheet) = (_batch.Sheet, _drawn);
    }

    public void Dispose()
    {
        _painter.Dispose();
        _baker.Dispose();
    }

    /// <summary>
    /// Screen heights count upwards here and rows count downwards, hence the subtraction: in a
    /// window 720 high, an edge at 700 becomes row 20. Rounding puts the clip on whole pixels.
    /// </summary>
    private static Rect ToPixels(Rect world)
    {
        var upperLeft = CanvasRoot.WorldToScreen(new(world.X, world.Top, 0f));
        var lowerRight = CanvasRoot.WorldToScreen(new(world.Right, world.Y, 0f));
        return Rect.Between(new(MathF.Round(upperLeft.X), MathF.Round(Screen.Height - upperLeft.Y)), new(MathF.Round(lowerRight.X), MathF.Round(Screen.Height - lowerRight.Y)));
    }

    /// <summary>
    /// Only the ends of a box are drawn; between them its columns are all alike and one is stretched. Rays are not, so
    /// such a box is drawn as a whole.
    /// </summary>
    private void DrawBox(Box box, float scale, Color color)
    {
        var size = box.Rect().Size * scale;
        int width = (int)MathF.Round(size.X), height = (int)MathF.Round(size.Y);
        if (width <= 0 || height <= 0 || box.FillAmount <= 0f)
            return;
        // A partly filled box stays at least as wide as it is high, as far as its full width
        // allows, so its round ends keep their shape: 200 by 40 filled to 0.1 is 40 wide, not 20.
        if (box.FillAmount < 1f)
            width = Math.Max(Math.Min(width, height), (int)MathF.Round(width * box.FillAmount));
        int end = BoxArt.Corner(box.Style, height, scale);
        bool whole = box.Style.Rays > 0f || width <= (2 * end) + 2;
        // With ends of 20, a box 300 wide is baked only 42 wide, and boxes of other widths but the
        // same height and style share that drawing.
        var baked = _baker.Box(box.Style, whole ? width : (2 * end) + 2, height, scale, box.GrayScale);
        var (part, margin) = (baked.Part, baked.OriginX);
        if (whole)
        {
            _batch.Draw(part, new(0f, 0f, part.Width, part.Height), new(-margin, -margin, part.Width, part.Height), color, color);
            return;
        }
        float side = end + margin;
        _batch.Draw(part, new(0f, 0f, side, part.Height), new(-margin, -margin, side, part.Height), color, color);
        // The two spare columns lie at side and side + 1. Reading from the centre of one to the
        // centre of the other keeps smoothing between pixels from mixing in the ends.
        _batch.Draw(part, new(side + 0.5f, 0f, 1f, part.Height), new(end, -margin, width - (2 * end), part.Height), color, color, isEven: true);
        _batch.Draw(part, new(part.Width - side, 0f, side, part.Height), new(width - end, -margin, side, part.Height), color, color);
    }

    /// <summary>
    /// Takes the corners in threes, a triangle each; one or two left over at the end are not drawn.
    /// </summary>
    private void DrawMesh(MeshGraphic graphic, float scale, Color color)
    {
        var white = _baker.White;
        var rect = graphic.Rect().Rect;
        // The centre of the white area, which is 4 by 4 pixels, away from its edges.
        var middle = new Vector2(2f);
        Vector2 Place(Vector2 local) => new((local.X - rect.X) * scale, (rect.Top - local.Y) * scale);
        var corners = graphic.Mesh.Corners;
        for (int i = 0; i + 2 < corners.Count; i += 3)
        {
            _batch.Draw(white,
                (Place(corners[i].Place), middle, corners[i].Color * color),
                (Place(corners[i + 1].Place), middle, corners[i + 1].Color * color),
                (Place(corners[i + 2].Place), middle, corners[i + 2].Color * color));
        }
    }
}
