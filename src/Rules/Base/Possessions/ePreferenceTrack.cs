/*
 * Numbers the kinds of track, with None as the default 0.
 */
namespace Fernhoof.Base;

public enum ePreferenceTrack
{
    None = 0,
    Grass = 1,
    Sand = 2,
    Road = 3,
    Rand = 4,
}
