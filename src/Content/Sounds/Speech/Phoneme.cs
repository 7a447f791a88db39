namespace Fernhoof.Content.Sounds.Speech;

/// <summary>
/// How the mouth stands for a part of a spoken sound.
/// </summary>
/// <param name="First">Lowest pitch at which throat and mouth ring, in hertz; it rises as the mouth opens.</param>
/// <param name="Second">The next one; it rises as the tongue goes forward.</param>
/// <param name="Third">The third.</param>
/// <param name="Voice">Strength of the voice.</param>
/// <param name="Breath">Strength of air that goes through throat and mouth.</param>
/// <param name="Hiss">Strength of air that rushes past teeth or lips.</param>
/// <param name="HissPitch">Where that rush sounds.</param>
/// <param name="Seconds">Usual length.</param>
internal readonly record struct Phoneme(
    float First, float Second, float Third, float Voice, float Breath, float Hiss, float HissPitch, float Seconds)
{
    private static readonly Dictionary<string, Phoneme[]> s_sounds = new()
    {
        ["IY"] = [Vowel(290, 2250, 2890)],
        ["IH"] = [Vowel(400, 1940, 2550, 0.08f)],
        ["EH"] = [Vowel(540, 1820, 2480)],
        ["AE"] = [Vowel(660, 1700, 2410, 0.13f)],
        ["AA"] = [Vowel(740, 1100, 2440, 0.13f)],
        ["AO"] = [Vowel(580, 850, 2410, 0.13f)],
        ["UH"] = [Vowel(440, 1020, 2240, 0.08f)],
        ["UW"] = [Vowel(320, 900, 2240)],
        ["AH"] = [Vowel(620, 1200, 2390, 0.085f)],
        ["AX"] = [Vowel(500, 1450, 2430, 0.055f)],
        ["ER"] = [Vowel(480, 1330, 1680, 0.12f)],
        ["EY"] = [Vowel(520, 1850, 2500, 0.08f), Vowel(340, 2150, 2750, 0.07f)],
        ["AY"] = [Vowel(740, 1150, 2440, 0.1f), Vowel(400, 2000, 2600, 0.075f)],
        ["OW"] = [Vowel(540, 950, 2400, 0.085f), Vowel(380, 850, 2250, 0.065f)],
        ["AW"] = [Vowel(740, 1250, 2440, 0.1f), Vowel(420, 920, 2250, 0.075f)],
        ["OY"] = [Vowel(560, 860, 2400, 0.09f), Vowel(400, 1950, 2550, 0.075f)],

        ["W"] = [new(310, 640, 2200, 0.65f, 0f, 0f, 0f, 0.055f)],
        ["Y"] = [new(270, 2150, 2950, 0.65f, 0f, 0f, 0f, 0.05f)],
        ["R"] = [new(330, 1080, 1420, 0.7f, 0f, 0f, 0f, 0.06f)],
        ["L"] = [new(330, 1080, 2800, 0.7f, 0f, 0f, 0f, 0.06f)],
        ["M"] = [new(270, 1000, 2200, 0.42f, 0f, 0f, 0f, 0.065f)],
        ["N"] = [new(270, 1650, 2600, 0.42f, 0f, 0f, 0f, 0.06f)],
        ["NG"] = [new(270, 2150, 2700, 0.42f, 0f, 0f, 0f, 0.065f)],

        ["S"] = [new(320, 1500, 2530, 0f, 0f, 0.55f, 4300f, 0.095f)],
        ["Z"] = [new(300, 1500, 2530, 0.32f, 0f, 0.35f, 4300f, 0.07f)],
        ["SH"] = [new(320, 1800, 2600, 0f, 0f, 0.6f, 2700f, 0.1f)],
        ["ZH"] = [new(300, 1800, 2600, 0.35f, 0f, 0.35f, 2700f, 0.07f)],
        ["F"] = [new(340, 1100, 2080, 0f, 0.04f, 0.22f, 3400f, 0.085f)],
        ["V"] = [new(260, 1100, 2080, 0.38f, 0f, 0.12f, 3400f, 0.055f)],
        ["TH"] = [new(340, 1400, 2550, 0f, 0.04f, 0.16f, 3900f, 0.08f)],
        ["DH"] = [new(280, 1400, 2550, 0.42f, 0f, 0.06f, 3900f, 0.045f)],
        ["HH"] = [new(520, 1500, 2500, 0f, 0.4f, 0f, 0f, 0.055f)],

        ["B"] = [Closed(220, 850, 0.16f, 0.05f), Burst(300, 900, 0.25f, 900f, 0.012f)],
        ["D"] = [Closed(220, 1750, 0.16f, 0.045f), Burst(300, 1750, 0.3f, 3300f, 0.014f)],
        ["G"] = [Closed(220, 2050, 0.16f, 0.05f), Burst(300, 2050, 0.3f, 2000f, 0.018f)],
        ["P"] = [Closed(300, 850, 0f, 0.06f), Burst(400, 900, 0.4f, 1000f, 0.012f), Puff(500, 1000)],
        ["T"] = [Closed(300, 1750, 0f, 0.055f), Burst(400, 1750, 0.6f, 3600f, 0.018f), Puff(500, 1750)],
        ["K"] = [Closed(300, 2000, 0f, 0.06f), Burst(400, 2000, 0.55f, 1900f, 0.02f), Puff(500, 1900)],
        ["CH"] = [Closed(300, 1750, 0f, 0.05f), new(320, 1800, 2600, 0f, 0f, 0.62f, 2800f, 0.07f)],
        ["JH"] = [Closed(220, 1750, 0.14f, 0.045f), new(300, 1800, 2600, 0.3f, 0f, 0.42f, 2800f, 0.05f)],

        [","] = [new(500, 1500, 2500, 0f, 0f, 0f, 0f, 0.17f)],
    };

    /// <summary>The parts of a sound by its usual two letters; null for what is none.</summary>
    public static Phoneme[]? Find(string name) => s_sounds.GetValueOrDefault(name);

    private static Phoneme Vowel(float first, float second, float third, float seconds = 0.11f) =>
        new(first, second, third, 1f, 0.015f, 0f, 0f, seconds);

    private static Phoneme Closed(float first, float second, float voice, float seconds) =>
        new(first, second, 2500, voice, 0f, 0f, 0f, seconds);

    private static Phoneme Burst(float first, float second, float hiss, float pitch, float seconds) =>
        new(first, second, 2500, 0f, 0f, hiss, pitch, seconds);

    private static Phoneme Puff(float first, float second) => new(first, second, 2500, 0f, 0.3f, 0f, 0f, 0.028f);
}
