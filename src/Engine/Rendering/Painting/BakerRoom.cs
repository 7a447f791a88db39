namespace Engine.Rendering.Painting;

/// <summary>How much of the graphics card drawn letters, icons and boxes may take before they are thrown away and drawn anew.</summary>
public sealed class BakerRoom
{
    /// <summary>Windows full of drawings: all are drawn at the size in which they are shown, so a larger window needs more.</summary>
    private const long Windows = 28;

    /// <summary>Pixels of a small window, for which room is kept anyway.</summary>
    private const long SmallWindow = 1280 * 720;

    /// <summary>Frames within which a second lack of room means that there is too little of it.</summary>
    private const int Soon = 600;

    private long _pixels;
    private int _more = 1;
    private int _framesSinceOver = Soon;

    public void Take(int width, int height) => _pixels += (long)width * height;

    public void Clear() => _pixels = 0;

    /// <summary>Ask once a frame, with the size of the window.</summary>
    public bool IsOver(int width, int height)
    {
        _framesSinceOver++;
        if (_pixels <= Windows * Math.Max((long)width * height, SmallWindow) * _more)
            return false;
        if (_framesSinceOver < Soon)
            _more *= 2;
        _framesSinceOver = 0;
        return true;
    }
}
