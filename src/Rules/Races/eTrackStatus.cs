/*
 * Goings of a track, numbered to match the positions of WorldRow.trackStatus.
 */
namespace Fernhoof.Races;

/// <summary>The going.</summary>
public enum eTrackStatus
{
    Good = 0,
    Normal = 1,
    Bad = 2,
}
