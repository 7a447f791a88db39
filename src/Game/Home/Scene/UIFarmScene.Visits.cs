/*
 * Forwards race entry, the cut scene check and the option window check to the farm controller. It
 * keeps no state: the controller is fetched anew for each call.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Races;

namespace Fernhoof.Home;

// What a visit to the farm was made for.
public partial class UIFarmScene
{
    private static FarmHorseController farm => FarmHorseController.getInstance();

    public void enterRace(int raceId, eRaceMode mode, eLeague league) => farm.requestRaceEnter(raceId, mode, league);

    public void checkCutScene() => farm.checkCutScene();

    public void pointAtCopies() => farm.checkOptionWindowWithHightlight();
}
