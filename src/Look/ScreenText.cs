/*
 * Turns the visible state of a World into lines of text. Write settles the layout, then reads the
 * canvases and, unless they hide it, the 3D world. A first pass over the canvases looks for the
 * curtain; a second, Read, goes down each tree, describes components, lets Arrange order the
 * children's pieces by position and wraps clickable parts in brackets. Both passes walk the tree
 * in the same order, since _isBehind changes on the way. An instance serves one writing.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Engine.Canvas;
using Engine.Canvas.Controls;
using Engine.Canvas.Events;
using Engine.Canvas.Graphics;
using Engine.Maths;
using Engine.Rendering;
using Fernhoof.Widgets;

namespace Fernhoof.Look;

/// <summary>
/// Writes down what a player sees, in the order in which it is read: texts, (pictures), bars in percent, and [Buttons] with
/// what stands on them. What lies side by side shares a line; rows and cards of a list begin with a dash. Places and sizes
/// are left out, so that only what means something to a player makes a difference.
/// </summary>
public sealed partial class ScreenText
{
    /// <summary>
    /// At or below this opacity something counts as not shown; it applies to canvas groups,
    /// graphics and the tint of models alike.
    /// </summary>
    private const float Faint = 0.05f;
    /// <summary>
    /// An image must be more opaque than this to be a curtain: a colour at 0.5 within a group at
    /// 0.5 comes to 0.25 and is none.
    /// </summary>
    private const float Curtain = 0.3f;

    private readonly World _world;
    /// <summary>
    /// The camera that draws into each texture, so that a picture can be told by its subject. If
    /// two cameras share a target, the later one counts.
    /// </summary>
    private readonly Dictionary<Texture, Camera> _portraits = [];
    private SceneObject? _curtain;
    /// <summary>
    /// True while Read is still at parts that come before the curtain; their words are dropped.
    /// </summary>
    private bool _isBehind;

    private ScreenText(World world)
    {
        _world = world;
        foreach (Camera camera in world.FindComponents<Camera>())
        {
            if (camera.Target is { } picture)
                _portraits[picture] = camera;
        }
    }

    public static string Write(World world)
    {
        var text = new ScreenText(world);
        // Place reads finished rectangles, so the layout has to be settled before anything is
        // read.
        world.Canvases.Layout.Settle();
        List<string> lines = [.. text.WriteInterface()];
        if (!world.Canvases.HidesWorld)
            lines.AddRange(text.WriteWorld());
        return string.Concat(lines.Select(static line => line.TrimEnd() + "\n"));
    }

    /// <summary>A piece of the screen that has been written, and where it stands.</summary>
    private sealed record Piece(List<string> Lines, float Left, float Right, float Bottom, float Top)
    {
        public float Middle => (Bottom + Top) / 2f;
    }

    private IEnumerable<string> WriteInterface()
    {
        SceneObject[] canvases = [.. _world.Canvases.Roots.Select(static root => root.Owner)];
        // All canvases are searched before any is read, because a later curtain replaces an
        // earlier one and only the last one found counts.
        foreach (SceneObject canvas in canvases)
            FindCurtain(canvas, 1f);
        _isBehind = _curtain is not null;
        return [.. canvases.Select(canvas => Read(canvas, 1f)).OfType<Piece>().SelectMany(static piece => piece.Lines)];
    }

    /// <summary>What darkens the whole screen makes everything behind it part of the background.</summary>
    private void FindCurtain(SceneObject part, float alpha)
    {
        // The alpha is a copy here, so a group's fading reaches its children but not its siblings.
        if (!IsShown(part, ref alpha))
            return;
        if (part.Components.OfType<Image>().Any(image => image is { Enabled: true, IsTarget: true } && image.Color.A * alpha * Opacity(image) > Curtain && CoversAll(part)))
            _curtain = part;
        foreach (SceneObject child in part.Children)
            FindCurtain(child, alpha);
    }

    private static float Opacity(Image image) => image is Box box ? box.Style.Top.A : 1f;

    private static bool CoversAll(SceneObject part)
    {
        var (left, right, bottom, top) = Place(part);
        // Slightly less than half the size, measured from the middle: on a screen 1000 wide, a
        // part that reaches from -490 to 490 still covers it.
        var screen = CanvasRoot.SizeFor(Screen.Size) * CanvasRoot.Unit * 0.49f;
        return left <= -screen.X && right >= screen.X && bottom <= -screen.Y && top >= screen.Y;
    }

    /// <summary>
    /// Multiplies the alpha by that of an enabled group on the part. A part that fails is left out
    /// together with its children.
    /// </summary>
    private static bool IsShown(SceneObject part, ref float alpha)
    {
        if (!part.ActiveSelf || part.Transform is not RectTransform)
            return false;
        if (part.GetComponent<CanvasGroup>() is { Enabled: true } group)
            alpha *= group.Alpha;
        return alpha > Faint;
    }

    private Piece? Read(SceneObject part, float alpha)
    {
        if (!IsShown(part, ref alpha))
            return null;
        // Cleared before the part's own words and children are read, so the curtain and what
        // follows it are written.
        if (part == _curtain)
            _isBehind = false;

        string own = _isBehind ? "" : string.Join(' ', part.Components.Where(static each => each.Enabled).Select(each => Describe(each, alpha)).Where(static words => words.Length > 0));
        // Collected at once and in order, because reading a child may clear _isBehind for those
        // after it.
        List<Piece> pieces = [.. part.Children.Select(child => Read(child, alpha)).OfType<Piece>()];
        List<string> lines = Arrange(pieces, isList: part.GetComponent<Engine.Canvas.Layout.LayoutGroup>() is not null);
        if (own.Length > 0)
            Put(own, lines);
        // Asked again after the children: a part that holds the curtain has lost its own words by
        // now but can still be written as a button.
        if (!_isBehind)
            lines = AsButton(part, lines);
        if (lines.Count == 0)
            return null;

        // Without words of its own a container takes the bounds of its pieces, so that an
        // oversized one doesn't fall into the wrong row. A button with nothing on it has no pieces
        // to measure and keeps its own rectangle.
        if (own.Length > 0 || pieces.Count == 0)
        {
            var (left, right, bottom, top) = Place(part);
            return new(lines, left, right, bottom, top);
        }
        return new(lines, pieces.Min(static each => each.Left), pieces.Max(static each => each.Right), pieces.Min(static each => each.Bottom), pieces.Max(static each => each.Top));
    }

    /// <summary>
    /// One line below joins the part's own words; with none or several, they become a line on top.
    /// </summary>
    private static void Put(string own, List<string> lines)
    {
        if (lines.Count == 1)
            lines[0] = $"{own}  {lines[0]}";
        else
            lines.Insert(0, own);
    }

    private static (float Left, float Right, float Bottom, float Top) Place(SceneObject part)
    {
        var rect = part.Rect();
        // Opposite corners may swap when a part is mirrored, hence the minimum and maximum.
        var (one, other) = (rect.TransformPoint(new(rect.Rect.X, rect.Rect.Y, 0f)), rect.TransformPoint(new(rect.Rect.Right, rect.Rect.Top, 0f)));
        return (MathF.Min(one.X, other.X), MathF.Max(one.X, other.X), MathF.Min(one.Y, other.Y), MathF.Max(one.Y, other.Y));
    }

    /// <summary>From above to below, and from left to right what stands on one height.</summary>
    private static List<string> Arrange(List<Piece> pieces, bool isList)
    {
        var lines = new List<string>();
        var left = pieces.OrderByDescending(static piece => piece.Top).ToList();
        while (left.Count > 0)
        {
            Piece first = left[0];
            // A piece joins the row if its middle lies within the first piece's height or the
            // other way round. With a first piece from 60 to 100, one from 50 to 90 joins by its
            // middle 70; one from 5 to 55 waits for the next row. The first always matches itself,
            // so the loop ends.
            List<Piece> row = [.. left.Where(piece => (piece.Middle <= first.Top && piece.Middle >= first.Bottom) || (first.Middle <= piece.Top && first.Middle >= piece.Bottom)).OrderBy(static piece => piece.Left)];
            left.RemoveAll(row.Contains);
            bool isLine = row.All(static piece => piece.Lines.Count == 1);
            // A list whose pieces all stand in one row is written as a plain line; in a grid each
            // card gets its own dash.
            if (isLine && (!isList || row.Count == pieces.Count))
                lines.Add(Join(row.Select(static piece => piece.Lines[0])));
            else if (isList)
                lines.AddRange(row.SelectMany(static piece => piece.Lines.Select(static (line, i) => (i == 0 ? "- " : "  ") + line)));
            else
                lines.AddRange(row.SelectMany(static piece => piece.Lines));
        }
        return lines;
    }

    /// <summary>Five stars are written as one star and how many there are.</summary>
    private static string Join(IEnumerable<string> words)
    {
        var joined = new List<(string Word, int Count)>();
        foreach (string word in words)
        {
            // Only neighbours that are equal pictures are counted together; equal texts, such as
            // two numbers, stay apart.
            if (joined.Count > 0 && joined[^1].Word == word && word.StartsWith('('))
                joined[^1] = (word, joined[^1].Count + 1);
            else
                joined.Add((word, 1));
        }
        return string.Join("  ", joined.Select(static each => each.Count > 1 ? $"{each.Word} x{each.Count}" : each.Word));
    }

    private List<string> AsButton(SceneObject part, List<string> lines)
    {
        if (!part.Components.Any(static each => each is { Enabled: true } and (IPointerClick or InputField)))
            return lines;

        // A button that doesn't answer is "off" even if something also lies over it.
        string state = part.GetComponent<Button>() is { Answers: false } ? " off" : IsCovered(part) ? " covered" : "";
        if (lines.Count > 1)
            return [$"[{part.Name}{state}]", .. lines.Select(static line => "  " + line)];
        // A label equal to the name isn't repeated: "Close" on Close gives [Close], "OK" on it
        // gives [Close: OK].
        return [lines.Count == 0 || lines[0] == part.Name ? $"[{part.Name}{state}]" : $"[{part.Name}{state}: {lines[0]}]"];
    }

    /// <summary>Something else takes the click. What has to be scrolled to first is not covered.</summary>
    private static bool IsCovered(SceneObject part)
    {
        var point = CanvasRoot.ScreenToWorld(TouchFinder.PointOn(part));
        // A touch point outside the mask or canvas of a parent means that the part is scrolled
        // away.
        for (SceneObject? each = part.Parent; each is not null; each = each.Parent)
        {
            if (each.GetComponent<RectMask>() is null && each.GetComponent<CanvasRoot>() is null)
                continue;
            var (left, right, bottom, top) = Place(each);
            if (point.X < left || point.X > right || point.Y < bottom || point.Y > top)
                return false;
        }
        return !TouchFinder.IsInReach(part);
    }

    /// <summary>
    /// The first case must stay first: it silences faint graphics before the cases below can match
    /// them.
    /// </summary>
    private string Describe(Component part, float alpha) => part switch
    {
        Graphic graphic when graphic.Color.A * alpha <= Faint => "",
        Label { Text.Length: > 0 } label => Plain(label.Text) + (IsWarning(label.Color) ? " (red)" : ""),
        RawImage { Texture: { } texture } => $"({Portrait(texture)})",
        Image image => Describe(image),
        UITip tip => $"{{{(tip.m_text is null ? tip.m_textCode : Plain(tip.text))}}}",
        _ => "",
    };

    private static string Describe(Image image)
    {
        // From 0.995 on the amount would round to 100%, so it counts as full and is left out.
        string amount = image.FillAmount < 0.995f ? string.Create(CultureInfo.InvariantCulture, $"{image.FillAmount * 100f:0}%") : "";
        string name = image.SpriteName ?? "";
        // A nameless image is told only by its amount, so a full one leaves no trace.
        if (name.Length == 0)
            return amount;
        return $"({string.Join(' ', new[] { name, amount, image.GrayScale > 0.5f ? "grey" : "" }.Where(static word => word.Length > 0))})";
    }

    private static string Plain(string text) => Markup().Replace(text, "").ReplaceLineEndings(" / ").Trim();

    private static bool IsWarning(Color color) => color == Theme.Bad || color == Theme.Bad.Lighter(0.3f);

    /// <summary>Who is shown, without the shade below: that alone casts no shadow.</summary>
    private string Portrait(Texture texture) => _portraits.GetValueOrDefault(texture)?.Subject is { } subject
        ? string.Join(", ", subject.GetComponentsInChildren<ModelRenderer>().Where(static model => model.CastsShadow).Select(static model => Describe(model)))
        : texture.Name;

    /// <summary>Who moves is told one by one; of what stands around, only what there is.</summary>
    private IEnumerable<string> WriteWorld()
    {
        // Models that a portrait camera has as its subject belong to their picture and are not
        // told again here.
        ModelRenderer[] models = [.. _world.FindComponents<ModelRenderer>().Where(model => model.Enabled && model.Tint.A > Faint && !IsInPortrait(model.Owner))];
        // Names are sorted, so the order of objects in the scene doesn't change the text.
        string[] around = [.. models.Where(static model => model.Model.Skeleton is null).Select(static model => model.Model.Name).Distinct().Order(StringComparer.Ordinal)];
        if (around.Length > 0)
            yield return $"<{string.Join(", ", around)}>";
        foreach (var alike in models.Where(static model => model.Model.Skeleton is not null).Select(static model => Describe(model)).GroupBy(static model => model).OrderBy(static group => group.Key, StringComparer.Ordinal))
            yield return alike.Count() > 1 ? $"<{alike.Key}> x{alike.Count()}" : $"<{alike.Key}>";
    }

    private bool IsInPortrait(SceneObject model) => _portraits.Values.Any(eye => eye.Subject is { } subject && model.IsPartOf(subject));

    /// <summary>A horse with its coat, and with a rider in his colours if there is one.</summary>
    private static string Describe(ModelRenderer model)
    {
        string[] parts = model.Model.Skeleton is null ? [] : [.. model.ShownParts.Where(static part => part is not ("body" or "hair"))];
        // Looks are grouped by what stands before the slash, "coat" for "coat/bay"; without a
        // slash the group is "". Other groups than these two count only with a jockey shown. The
        // look whose paints match most slots of the model is named, the first one on a tie.
        var looks = model.Model.Looks.GroupBy(static look => look.Name[..Math.Max(0, look.Name.IndexOf('/'))])
            .Where(kind => kind.Key is "" or "coat" || parts.Contains("jockey"))
            .Select(kind => kind.MaxBy(look => look.Paints.Count(paint => model.Paint[paint.Slot] == paint.Value))!.Name);
        return string.Join(' ', [model.Model.Name, .. looks, .. parts]);
    }

    [GeneratedRegex("</?(size|color)[^>]*>")]
    private static partial Regex Markup();
}
