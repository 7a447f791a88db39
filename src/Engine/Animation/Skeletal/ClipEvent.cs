namespace Engine.Animation.Skeletal;

/// <summary>Something that happens at a moment of a clip, such as a hoof touching the ground.</summary>
/// <param name="Time">Seconds from the start of the clip.</param>
/// <param name="Name">What happens; the listener decides what to do with it.</param>
/// <param name="Text">Detail for the listener, such as the bone that touches down.</param>
public readonly record struct ClipEvent(float Time, string Name, string Text);
