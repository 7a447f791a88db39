namespace Engine.Resources;

/// <summary>A piece of a model that can be shown, hidden and swapped by itself: body, hair, saddle, jockey.</summary>
/// <param name="Name">Name within the model.</param>
/// <param name="Levels">
/// The same piece ever simpler: [0] close up, [1] in a full field, last one far away and for shadows. At least one.
/// </param>
public sealed record ModelPart(string Name, ModelMesh[] Levels)
{
    /// <summary>The mesh for a level of detail; models with fewer levels repeat their simplest.</summary>
    public ModelMesh Level(int level) => Levels[Math.Clamp(level, 0, Levels.Length - 1)];
}
