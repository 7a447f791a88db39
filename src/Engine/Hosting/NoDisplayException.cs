namespace Engine.Hosting;

/// <summary>No window can be opened: there is no display, or it has no OpenGL 3.3.</summary>
public sealed class NoDisplayException() : Exception("No window could be opened: there is no display, or it has no OpenGL 3.3.");
