/*
 * Tells two device systems apart: Android is 0, Ios is 1.
 */
namespace Fernhoof.Services;

public enum eDevice
{
    Android = 0,
    Ios = 1,
}
