using System.Numerics;

namespace Fernhoof.Races;

/// <summary>Light behind the windows of buildings at night.</summary>
public static class LitWindows
{
    private const float Floor = 5f;

    // The colours in which the windows of landmarks and houses, and the glass of lamps, are built.
    private static readonly Color[] s_panes = [Color.Hex(0x7C97AB), Color.Hex(0x7189A0), Color.Hex(0x5F7C90), Color.Hex(0xA9D8EC), Color.Hex(0xFFF0B8)];
    private static readonly Color[] s_lamps = [Color.Hex(0xFFD27A), Color.Hex(0xFFE6AE), Color.Hex(0xF7B65C)];

    /// <summary>A great building far away: dark walls, and light on most of its floors. Null for one without windows.</summary>
    public static ModelFile? darken(ModelFile day) => !hasPanes(day) ? null : change(day, static mesh =>
    {
        byte[] colours = [.. mesh.Colours];
        for (int i = 0; i < mesh.Positions.Length; i++)
        {
            // Whole floors go to bed together; it takes no more than a glance to believe it.
            Vector3 place = mesh.Positions[i];
            int storey = (int)(place.Y / Floor) + ((int)(place.Z / 16f) * 7);
            Span<byte> own = colours.AsSpan(i * 4, 3);
            StadiumPaint.write(own, isPane(mesh, i) && storey % 4 != 3
                ? s_lamps[Math.Abs(storey) % s_lamps.Length]
                : Color.Lerp(new Color(own[0] / 255f, own[1] / 255f, own[2] / 255f), Color.Hex(0x18244C), 0.72f));
        }

        return mesh.With(colours);
    });

    /// <summary>The panes alone, lit, to hang before those of a house near the track. Null for one without windows.</summary>
    public static ModelFile? findPanes(ModelFile day) => !hasPanes(day) ? null : change(day, static mesh =>
    {
        byte[] colours = [.. mesh.Colours];
        for (int i = 0; i < mesh.Positions.Length; i++)
            StadiumPaint.write(colours.AsSpan(i * 4, 3), s_lamps[0]);
        return mesh.With(colours, [.. mesh.Indices.Chunk(3).Where(corners => isPane(mesh, corners[0])).SelectMany(static corners => corners)]);
    });

    private static ModelFile change(ModelFile day, Func<ModelMesh, ModelMesh> change) => new()
    {
        Name = day.Name,
        Parts = [.. day.Parts.Select(part => part with { Levels = [.. part.Levels.Select(change)] })],
    };

    private static bool hasPanes(ModelFile model) => model.Parts.Any(static part => Enumerable.Range(0, part.Levels[0].Positions.Length).Any(i => isPane(part.Levels[0], i)));

    private static bool isPane(ModelMesh mesh, int vertex)
    {
        foreach (Color pane in s_panes)
        {
            if (StadiumPaint.isSame(mesh.Colours.AsSpan(vertex * 4, 3), pane))
                return true;
        }

        return false;
    }
}
