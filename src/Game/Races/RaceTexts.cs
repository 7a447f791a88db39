/*
 * Lets StringHelper.get turn a track length into its label text.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>How races speak of their things.</summary>
public static class RaceTexts
{
    extension(StringHelper)
    {
        // The label is filled with the converted length, not the enum value.
        public static string get(eTrackLength length) => StringHelper.get("label_track_length", GameHelper.getRealTrackLength(length));
    }
}
