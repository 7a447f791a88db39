namespace Fernhoof.Services;

/// <summary>What happened in the window of other games. M is the large one, N one of the list; I was started, G led to its page.</summary>
public enum eCrossAppLog
{
    Request = 0,
    ClickMI = 1,
    ClickMG = 2,
    ClickNI = 3,
    ClickNG = 4,
}
