using Engine.Navigation;
using System.Numerics;
using Fernhoof.Client;
using Fernhoof.Horses;

namespace Fernhoof.Farm;

/// <summary>The player's horses on the pasture.</summary>
public static class Pasture
{
    extension(FarmHorseController farm)
    {
        /// <summary>Puts the player's horses on the pasture.</summary>
        public void createHorse()
        {
            if (FarmHelper.instance.startHorsePosition is { } start)
                FarmEntityHelper.instance.createHorse(FarmHelper.instance.dummy, start);
        }

        /// <summary>A horse goes on loan, or comes back; or another one was chosen.</summary>
        public static void refreshPasture()
        {
            if (!FarmHelper.isNullInstance() && FarmHelper.instance.startHorsePosition is { } start)
                FarmEntityHelper.instance.refreshHorses(FarmHelper.instance.dummy, start);
        }

        public void createFoal(LocalMyHorse foal)
        {
            FarmEntityHelper pasture = FarmEntityHelper.instance;
            if (FarmHelper.instance.startFoalPosition is { } start)
                pasture.createFoal(foal, farm.Owner, start.Transform.Position)?.m_company.follow(pasture.findHorse(foal.parentId));
        }

        public void SetHorseEventHandlerStop() => Receivers.tell<IHorseEvents>(events => events.stop());

        /// <summary>A place on the pasture that the player sees, away from the first horse.</summary>
        public void getHorseFollowEventTargetPosition(Func<Vector3, bool> isFree, Action<bool, Vector3> callback)
        {
            if (farm.World.FindComponent<HorseMoveRegion>() is { } region && FarmEntityHelper.instance.horses.Count > 0)
                region.getHorseFollowEventTargetPosition(FarmEntityHelper.instance.getHorsePosition(isFoal: false), isFree, (isFound, place) =>
                    callback(isFound, isFound && NavigationGround.Of(farm.World) is { } ground ? ground.Grid.Nearest(place) ?? place : place));
            else
                callback(false, Vector3.Zero);
        }

        public void comebackHorsePosition(Action? arriveCallback) => FarmHelper.instance.comebackHorsePosition(arriveCallback);
    }
}
