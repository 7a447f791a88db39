using Engine.Behaviour;
using Engine.Maths;
using Engine.Objects;
using Engine.Resources;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Races;
using Fernhoof.Simulation;
using Fernhoof.Start;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>What the announcer of a race says, heard by its captions.</summary>
public class AnnouncerTests
{
    [TestCase(eTrackLength.TL_1000)]
    [TestCase(eTrackLength.TL_2000)]
    public void heFollowsTheRaceToItsEndAndNamesTheRightHorses(eTrackLength length)
    {
        Templates.Register(typeof(RaceScene).Assembly);
        LanguageHelper.language = eLanguage.En;
        GameTableHelper.instance.initialize(GameTables.all);
        RandomSource.Current = new RandomSource(8);
        using var world = new World();
        world.Add(new SceneObject("Services") { Components = [new GameResourceHelper(), new GameMsgHelper()] });
        var hud = new Listener();
        world.Add(new SceneObject("Race_UI") { Components = [hud] });
        world.Add(new SceneObject("Scene")
        {
            Components = [new RaceHorseHelper { m_isDontDestroyOnLoad = false }, new OpenedRace { m_data = EvenField.create(length, 8, 8f, new RandomSource(4)) }],
        });
        var announcer = world.Add(RaceAnnouncer.build());

        for (int frame = 0; frame < 9000 && !announcer.GetComponent<BehaviourTree>()!.HasEnded; frame++)
        {
            world.Step(1f / 30f);
            int phase = WorldScene.instance()!.getCurState();
            if (phase == (int)eRaceCase.Run && RaceHorseHelper.instance.flashCount > 0)
                GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eRaceCase.Finish));
            if (phase == (int)eRaceCase.Finish && hud.m_said[^1].StartsWith("Over", StringComparison.Ordinal) && !hud.m_isSpeaking)
                GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eRaceCase.Result));
        }

        string[] said = [.. hud.m_said];
        Assert.That(said[0], Does.Contain($"{GameHelper.getRealTrackLength(length)} metres"));
        string[] order = ["One third", "Half way", "The last corner", "Into the straight", "Over the line", "That was the race"];
        Assert.That(order.Select(start => Array.FindIndex(said, text => text.StartsWith(start, StringComparison.Ordinal))), Is.Ordered.And.All.GreaterThan(0));
        var places = RaceHorseHelper.instance.getFinalRanking();
        Assert.That(said[^2], Does.Contain($"number {places[0].horseNumber}! Then {places[1].horseNumber}, {places[2].horseNumber}"), "he waits until they are in");
        Assert.That(said.Zip(said.Skip(1)).Count(static pair => pair.First == pair.Second), Is.Zero, "he never says the same twice in a row");
        Assert.That(hud.m_gaps, Is.All.LessThan(7f), "anybody's race only while three can still win it");
    }

    private sealed class OpenedRace : RaceScene
    {
        protected override eRaceCase firstCase => eRaceCase.Run;

        protected override void dress()
        {
        }
    }

    private sealed class Listener : UIScene, IRaceHud, IRaceCaption
    {
        public readonly List<float> m_gaps = [];
        public readonly List<string> m_said = [];
        public bool m_isSpeaking;

        public void showCaption(string text)
        {
            m_said.Add(text);
            if (text.Contains("anybody", StringComparison.Ordinal) && RaceHorseHelper.instance.getRacingRanking() is var field)
                m_gaps.Add(field[0].raceLength - field[2].raceLength);
            m_isSpeaking = true;
        }

        public void hideCaption() => m_isSpeaking = false;
    }
}
