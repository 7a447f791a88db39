/*
 * Builds the scenes of the betting race: its start window, the wheel and the choice of horse. All
 * three run Enter, which fills the static fields of SpinBet from the state and then requests the
 * race. Wheel and Choice go on to call the start window themselves, so Enter has to come first.
 */
using Engine.Scenes;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Look.Scenes;

/// <summary>
/// Races to bet on. States: a number is a race (1 to 6), "bet" has turned the wheel, "closed" as often as the stakes allow,
/// and "fed" has given the horse its snack.
/// </summary>
public static class SpinRaces
{
    /// <summary>
    /// Words that are no number count as 0 and the largest wins: "2,bet" gives 2, while "closed"
    /// gives 0, which Enter raises to race 1.
    /// </summary>
    private static int Number => LookOptions.Current.State.Split(',').Select(static word => int.TryParse(word, out int number) ? number : 0).Max();

    [SceneSource("window/spin-start")]
    [States("2,bet", "closed", "fed")]
    public static IEnumerable<SceneObject> Start() => FarmStage.Show(Enter);

    [SceneSource("window/spin-wheel")]
    public static IEnumerable<SceneObject> Wheel() => FarmStage.Show(static () =>
    {
        // The lookup in the next step expects the start window to exist and throws if Enter has
        // not brought it up.
        Enter();
        GameUIHelper.getInstance().getWindow<UIRaceSpinStartWindow>(nameof(eResource.UIRaceSpinStartWindow))!.onRoulette();
    });

    [SceneSource("window/spin-choice")]
    public static IEnumerable<SceneObject> Choice() => FarmStage.Show(static () =>
    {
        Enter();
        GameUIHelper.getInstance().getWindow<UIRaceSpinStartWindow>(nameof(eResource.UIRaceSpinStartWindow))!.openSpinSelectWindow();
    });

    private static void Enter()
    {
        SpinBet.raceId = Math.Max(Number, 1);
        if (Stage.Has("bet") || Stage.Has("closed"))
        {
            // The bet goes on the horse whose number equals the race's horse count. The stake is
            // the highest fee times the chances used, so a fee of 100 gives 100 for "bet" and 300
            // for "closed".
            SpinRaceRow row = GameTableHelper.instance.getRow<SpinRaceRow>(eTable.SpinRaceTable, SpinBet.raceId)!;
            (SpinBet.betHorseNumber, SpinBet.betChance) = (row.horseCount, Stage.Has("closed") ? 3 : 1);
            SpinBet.betGold = row.feeMax * SpinBet.betChance;
        }

        // Set on each entry, also to false, so a snack from an earlier scene doesn't carry over.
        SpinBet.isAdsWatch = Stage.Has("fed");
        FarmHorseController.getInstance().requestRaceEnter(SpinBet.raceId, eRaceMode.Spin, eLeague.League1);
    }
}
