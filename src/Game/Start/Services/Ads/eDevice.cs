/*
 * Tells two mobile platforms apart by fixed numbers.
 */
namespace Fernhoof.Start;

public enum eDevice
{
    Android = 0,
    Ios = 1,
}
