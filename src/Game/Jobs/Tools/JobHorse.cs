using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>The player's horse, where there is work to do with it or beside it.</summary>
internal static class JobHorse
{
    /// <summary>Null when the player has none.</summary>
    public static LocalMyHorse? findCurrent() =>
        LocalServer.instance.request<S2C_GetCurrentHorse>(new C2S_GetCurrentHorse()) is { isSuccess: true, horse: { } owned } ? owned : null;

    /// <inheritdoc cref="findCurrent"/>
    public static FarmHorse? create(SceneObject place, eHorseAnimation animation) =>
        findCurrent() is { } owned ? create(place, owned.id, animation) : null;

    public static FarmHorse? create(SceneObject place, int horseId, eHorseAnimation animation)
    {
        if (GameResourceHelper.spawn<FarmHorse>(eResource.FarmHorse) is not { } horse)
            return null;

        horse.m_isPlayFarm = false;
        horse.suspendLife();
        horse.initialize(place.Transform.Position);
        GraphicHelper.setParent(place, horse.Owner);
        horse.wearCoat(horseId);
        horse.setAnimation(HorseAnimation.findClipName(animation), true);
        return horse;
    }
}
