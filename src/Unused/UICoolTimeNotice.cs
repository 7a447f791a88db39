namespace Fernhoof.Unused;

/// <summary>Room for notices of timers that have ended.</summary>
public class UICoolTimeNotice : Component
{
    public bool isFullNotice() => false;
}
