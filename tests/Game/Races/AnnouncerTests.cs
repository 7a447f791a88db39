/*
 * Runs whole races without a screen and checks the announcer's sentences against the state of the
 * field. prepare sets the shared language, tables and random source, and must come before a field
 * is built. listen then puts the race, the announcer and a Listener into a world, steps it and
 * moves the race on from phase to phase. With each caption the Listener looks for the phrases of
 * s_claims and judges those it finds through a Sight, the field as it stands at that moment. The
 * tests read the lists that the Listener has gathered.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Engine.Behaviour;
using Engine.Maths;
using Engine.Objects;
using Engine.Resources;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Races;
using Fernhoof.Simulation;
using Fernhoof.Start;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>What the announcer of a race says, heard by its captions.</summary>
public partial class AnnouncerTests
{
    // Metres a second, to tell seconds at the line as metres.
    private const float Pace = 14f;

    // Metres before the finish in which a race is decided.
    private const float LastMetres = 400f;

    // What people see when they look up at his words. Metres from the first horse that he names back to the second.
    private static readonly (string words, Func<Sight, bool> isSeen)[] s_claims =
    [
        ("is chased by", static sight => sight.gap is >= 0f and < 10f),
        ("run side by side", static sight => MathF.Abs(sight.gap) < 2f),
        ("ahead of 0 by a length", static sight => sight.gap is > 1f and < 5f),
        ("a length ahead of", static sight => sight.lead is > 1f and < 5f),
        ("all alone in front", static sight => sight.lead > 10f),
        ("nothing between the first two", static sight => sight.lead < 1.5f),
        ("on the outside", static sight => sight.gap < 10f && sight.wayOut > 0.5f),
        ("along the rail", static sight => sight.gap < 10f && sight.wayOut < -0.5f),
        ("all close together", static sight => sight.spread < 16f),
        ("is strung out", static sight => sight.spread > 40f),
        ("anybody's race", static sight => sight.third < 4f),
        ("What a finish", static sight => sight.won < 4f),
        ("close up", static sight => sight.gap < 10f),
        ("fight for second place", static sight => sight.gap < 3f && sight.lead > 8f),
        ("Last of all", static sight => sight.isAt(^1)),
        ("is still in front", static sight => sight.isAt(0)),
        ("leads by several lengths", static sight => sight.isAt(0) && sight.lead > 5f),
        ("in third place", static sight => sight.isAt(2)),
        ("Now or never", static sight => sight.isAt(1) && sight.lead < 20f),
    ];

    /// <summary>
    /// The strings are patterns in the order in which their first matches must come.
    /// </summary>
    [TestCase(eTrackLength.TL_1000, "third", "last corner", "straight|see the finish", "200 metres", "winner|wins it", "^Then", "That was the race")]
    [TestCase(eTrackLength.TL_2000, "third", "[Hh]alf way", "last corner", "straight|see the finish", "200 metres", "winner|wins it", "^Then", "That was the race")]
    public void heFollowsTheRaceToItsEndAndNamesTheRightHorses(eTrackLength length, params string[] order)
    {
        prepare(8);
        Listener hud = listen(EvenField.create(length, 8, 8f, new RandomSource(4)));
        string[] said = [.. hud.m_said];

        Assert.That(said[0], Does.Contain($"{GameHelper.getRealTrackLength(length)} metres"));
        // FindIndex gives -1 for a pattern that matches nothing, which fails the check above 0;
        // index 0 belongs to the sentence with the distance. Equal indices still count as ordered,
        // so one sentence may serve two patterns.
        Assert.That(order.Select(words => Array.FindIndex(said, text => Regex.IsMatch(text, words))), Is.Ordered.And.All.GreaterThan(0));
        // Counted from the end: the winner, the next three, the farewell. "umber" fits the word
        // with a capital or a small first letter.
        Assert.That(said[^3], Does.Match($"umber {hud.m_places[0]}( wins it)?!"));
        Assert.That(said[^2], Does.Contain($"Then {hud.m_places[1]}, {hud.m_places[2]} and {hud.m_places[3]}"), "he waits until they are in");
        // Pairs each sentence with the one after it.
        Assert.That(said.Zip(said.Skip(1)).Count(static pair => pair.First == pair.Second), Is.Zero, "he never says the same twice in a row");
    }

    [Test]
    public void whatHeSaysCanBeSeenAndHeGoesOnUntilTheFinish()
    {
        List<string> untrue = [];
        List<float> silences = [];
        HashSet<string> made = [];
        for (int i = 0; i < 20; i++)
        {
            // Seeds 1 to 20 make each race differ from the others and yet come out again in the
            // next run.
            prepare(i + 1);
            // Walks through the first six rows, so rows 0 and 1 get four races and the others
            // three. As 6 is even, the test of i below evens out rows 0, 2 and 4 whenever they
            // come up, and leaves 1, 3 and 5 as they are.
            SpinRaceRow row = GameTableHelper.instance.getRowList<SpinRaceRow>(eTable.SpinRaceTable)[i % 6];
            var field = new LocalAiHorses();
            RaceFieldBuilder.createRaceHorse(field, row.ai, row.trackType, row.horseCount, 0f, []);
            // Every other race is as uneven as those of the road.
            if (i % 2 == 0)
                RaceFields.evenOut(field);
            RaceSceneData race = RaceSetup.createSpin(row, field, 1, [], eGameWatchType.Auto);
            Listener hud = listen(race);
            untrue.AddRange(hud.m_untrue);
            made.UnionWith(hud.m_claims);
            silences.Add(hud.m_longestSilence);
            // The expected name is looked up in the tables by the stadium of the race, not taken
            // from what he says.
            TournamentRow country = GameTableHelper.instance.getRowList<TournamentRow>(eTable.Tournament).First(row => row.stadiumId == race.tourId);
            Assert.That(hud.m_said[^1], Does.Contain(StringHelper.get(country.nameId)), "he thanks the country that is seen");
        }

        Assert.That(untrue, Is.Empty);
        // At least 16 of the 19 claims must have been made in the twenty races together. A phrase
        // that is not spoken cannot be found untrue, so without this the check above could pass on
        // silence.
        Assert.That(made, Has.Count.GreaterThan(s_claims.Length - 4), "so much happens in twenty races");
        Assert.That(silences, Is.All.LessThan(6f), "seconds without a word while a race is decided");
    }

    [TestCase(eWeatherStatus.Clear, "What a day")]
    [TestCase(eWeatherStatus.Rain, "rain")]
    [TestCase(eWeatherStatus.Night, "lights")]
    public void heGreetsTheCountryAsTheWeatherIs(eWeatherStatus weather, string words)
    {
        prepare(1);
        SpinRaceRow row = GameTableHelper.instance.getRowList<SpinRaceRow>(eTable.SpinRaceTable)[0];
        var field = new LocalAiHorses();
        RaceFieldBuilder.createRaceHorse(field, row.ai, row.trackType, row.horseCount, 0f, []);
        RaceSceneData race = RaceSetup.createSpin(row, field, 1, [], eGameWatchType.Auto);
        // Set after createSpin and before the world is built, so it replaces whatever weather the
        // race was given.
        race.weatherStatus = weather;

        // 300 frames of a thirtieth are ten seconds. The loop in listen asks for a new phase from
        // Run and Finish, not from CutScene, so it does not push the greeting on.
        Assert.That(listen(race, eRaceCase.CutScene, frames: 300).m_said, Is.Not.Empty.And.All.Contain(words));
    }

    /// <summary>All leagues are guests on one course.</summary>
    [Test]
    public void inALeagueHeGreetsTheCountryThatIsSeen()
    {
        prepare(1);
        RaceRow row = GameTableHelper.instance.getRow<RaceRow>(eTable.Race, 2001)!;
        var rivals = new LocalAiHorses();
        RaceFieldBuilder.createRaceHorse(rivals, row.ai, row.trackType, row.horseCount, 0f, row.botGradePick);
        RaceSceneData.AiHorseData mine = RaceSetup.describe(new LocalMyHorse(), new RaceHorseStat(), [], eGameWatchType.Auto);

        // The name is written out here, so a wrong entry in the tables cannot make it agree with
        // itself.
        Assert.That(listen(RaceSetup.create(row, mine, rivals, eGameWatchType.Auto), eRaceCase.CutScene, frames: 300).m_said, Is.Not.Empty.And.All.Contain("Kenya"));
    }

    /// <summary>
    /// Must run before a field is built, as the tables and the random source are read from shared
    /// state. The seed comes last, so that no step here draws from it.
    /// </summary>
    private static void prepare(int seed)
    {
        Templates.Register(typeof(RaceScene).Assembly);
        LanguageHelper.language = eLanguage.En;
        GameTableHelper.instance.initialize(GameTables.all);
        RandomSource.Current = new RandomSource(seed);
    }

    /// <summary>
    /// Plays the race until the announcer's tree has ended, or for 9000 frames, which are 300
    /// seconds, and returns the Listener with all that it noted.
    /// </summary>
    private static Listener listen(RaceSceneData race, eRaceCase first = eRaceCase.Run, int frames = 9000)
    {
        using var world = new World();
        world.Add(new SceneObject("Services") { Components = [new GameResourceHelper(), new GameMsgHelper()] });
        var hud = new Listener();
        world.Add(new SceneObject("Race_UI") { Components = [hud] });
        world.Add(new SceneObject("Scene")
        {
            Components = [new RaceHorseHelper { m_isDontDestroyOnLoad = false }, new OpenedRace { m_data = race, m_first = first }],
        });
        var announcer = world.Add(RaceAnnouncer.build());

        for (int frame = 0; frame < frames && !announcer.GetComponent<BehaviourTree>()!.HasEnded; frame++)
        {
            // The Listener is told the same length as the world was stepped, so its silences are
            // in the race's own seconds.
            world.Step(1f / 30f);
            hud.wait(1f / 30f);
            // Read once for both tests below, so a frame asks for one change of phase at most.
            int phase = WorldScene.instance()!.getCurState();
            if (phase == (int)eRaceCase.Run && RaceHorseHelper.instance.flashCount > 0)
                GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eRaceCase.Finish));
            // The result waits until the sentence about the next three has begun and its caption
            // is gone, otherwise it could cut him short. At least one caption must have come by
            // now, as the last one is read.
            if (phase == (int)eRaceCase.Finish && hud.m_said[^1].StartsWith("Then", StringComparison.Ordinal) && !hud.m_isSpeaking)
                GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eRaceCase.Result));
        }

        // Copied into plain numbers while the world still lives; it is disposed on return.
        hud.m_places = [.. RaceHorseHelper.instance.getFinalRanking().Select(static place => place.horseNumber)];
        return hud;
    }

    /// <summary>
    /// Serves twice: to find the horses that a caption names, and to put 0 for their numbers when
    /// phrases are compared.
    /// </summary>
    [GeneratedRegex("[0-9]+")]
    private static partial Regex numbers();

    private sealed class OpenedRace : RaceScene
    {
        public eRaceCase m_first;

        protected override eRaceCase firstCase => m_first;

        protected override void dress()
        {
        }
    }

    /// <summary>The field in the moment in which he begins a sentence.</summary>
    private sealed class Sight
    {
        /// <summary>
        /// Leader first, last horse at the end. Distances are read from the horses when asked, so a
        /// Sight is meant to be judged at once, not kept.
        /// </summary>
        private readonly RaceHorse[] m_field = [.. RaceHorseHelper.instance.getHorses().OrderByDescending(static horse => horse.courseLength)];
        private readonly RaceHorse[] m_named;

        /// <summary>
        /// Horses in the order in which the text names them. A number for which the lookup gives
        /// null is dropped by OfType.
        /// </summary>
        public Sight(string text) => m_named = [.. numbers().Matches(text)
            .Select(static match => RaceHorseHelper.instance.getHorseByHorseNumber(int.Parse(match.Value, CultureInfo.InvariantCulture))).OfType<RaceHorse>()];

        /// <summary>
        /// Positive when the horse named first is in front: 520 against 512 metres gives 8, which
        /// bears out "is chased by". The text must name two horses, or the index throws.
        /// </summary>
        public float gap => m_named[0].courseLength - m_named[1].courseLength;

        public float lead => m_field[0].courseLength - m_field[1].courseLength;

        public float third => m_field[0].courseLength - m_field[2].courseLength;

        public float spread => m_field[0].courseLength - m_field[^1].courseLength;

        /// <summary>Metres by which the second horse runs nearer to the outer rail.</summary>
        public float wayOut => distance(m_named[1]) - distance(m_named[0]);

        /// <summary>
        /// Place 0 is the leader and ^1 the last, whatever the size of the field.
        /// </summary>
        public bool isAt(Index place) => m_named[0] == m_field[place];

        /// <summary>
        /// Turns the time between the first two into metres: 0.2 seconds make 2.8, close enough for
        /// "What a finish", 0.3 make 4.2 and are not. It is 0 while fewer than two have finished.
        /// </summary>
        public float won => RaceHorseHelper.instance.getFinalRanking() is [var first, var second, ..] ? (second.raceTime - first.raceTime) * Pace : 0f;

        // From the line around which the oval is run.
        private static float distance(RaceHorse horse)
        {
            // Along the straights x is 0 and the distance is that from the long axis; in a bend it
            // is that from the bend's centre. With a half straight of 100, a horse at X 130 and Z
            // 40 is 50 away.
            float x = MathF.Max(MathF.Abs(horse.position.X) - CourseShape.HalfStraight, 0f);
            return MathF.Sqrt((x * x) + (horse.position.Z * horse.position.Z));
        }
    }

    private sealed class Listener : UIScene, IRaceHud, IRaceCaption
    {
        public readonly List<string> m_said = [];
        public readonly List<string> m_untrue = [];
        public readonly HashSet<string> m_claims = [];
        public int[] m_places = [];
        public bool m_isSpeaking;

        // Seconds from the last metres to the winner's name.
        public float m_longestSilence;
        private float m_silence;

        public void wait(float seconds)
        {
            // Any step in which he speaks sets the silence back to 0, which showCaption relies on.
            m_silence = m_isSpeaking ? 0f : m_silence + seconds;
            RaceHorseHelper race = RaceHorseHelper.instance;
            // Counts while nobody is in and the leader has less than 400 metres to go, on a course
            // of 2000 from 1600 on. A pause that began earlier counts in full.
            if (race.getFinalRanking().Count == 0 && race.getRankFirstTrackLength() > race.stadium.realTrackLength - LastMetres)
                m_longestSilence = MathF.Max(m_longestSilence, m_silence);
        }

        public void showCaption(string text)
        {
            // A silence of 0 means that the last step still found him speaking. This has to come
            // before the new text is added, while the last entry is the sentence cut off.
            if (m_silence == 0f && (text.StartsWith("Over the line", StringComparison.Ordinal) || text.EndsWith("wins it!", StringComparison.Ordinal)))
                m_untrue.Add($"{text} cuts off {m_said[^1]}");
            m_said.Add(text);
            m_isSpeaking = true;
            foreach ((string words, Func<Sight, bool> isSeen) in s_claims)
            {
                // With numbers replaced, "ahead of 12 by a length" becomes "ahead of 0 by a
                // length" and fits the phrase whichever horse is meant.
                if (!numbers().Replace(text, "0").Contains(words, StringComparison.Ordinal))
                    continue;

                // Noted before it is judged, so m_claims holds what he claimed, true or not.
                m_claims.Add(words);
                if (!isSeen(new Sight(text)))
                    m_untrue.Add(text);
            }
        }

        public void hideCaption() => m_isSpeaking = false;
    }
}
