namespace Fernhoof.Content.Sounds.Speech;

/// <summary>Speaks the lines of content/voices: each row has the name of a clip, its words and its sounds.</summary>
internal static class SpeechStep
{
    public static void Speak(AssetBuild build, string file, string folder)
    {
        string[] lines = File.ReadAllLines(file);
        Parallel.For(0, lines.Length, i =>
        {
            // The first line names the columns.
            if (i == 0 || lines[i].Length == 0 || lines[i][0] == '#')
                return;
            string[] cells = lines[i].Split('\t');
            try
            {
                if (cells.Length < 3)
                    throw new FormatException("A line has a name, its words and its sounds.");
                WaveFile.Save(build.AssetPath($"{folder}/{cells[0]}.wav"), Signal.Rate, Announcer.Say(cells[2], i).Samples);
            }
            catch (FormatException error)
            {
                lock (build)
                    build.Fault(new ContentFault(file, i + 1, 3, error.Message));
            }
        });
    }
}
