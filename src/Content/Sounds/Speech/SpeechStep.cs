namespace Fernhoof.Content.Sounds.Speech;

/// <summary>Takes the spoken lines of content/voices: each row names a clip, which lies in the folder of the same name as the file.</summary>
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
            string clip = lines[i].Split('\t')[0], spoken = Path.Combine(Path.ChangeExtension(file, null), clip + ".wav");
            if (File.Exists(spoken))
            {
                WaveFile.Save(build.AssetPath($"{folder}/{clip}.wav"), Signal.Rate, Announcer.ThroughHorns(Recording.Read(spoken)).Samples);
                return;
            }
            lock (build)
                build.Fault(new ContentFault(file, i + 1, 1, $"Nobody has spoken '{clip}' yet: run content/voices/speak."));
        });
    }
}
