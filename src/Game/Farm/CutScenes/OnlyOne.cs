using Fernhoof.Client;
using Fernhoof.Horses;

namespace Fernhoof.Farm;

/// <summary>While a horse acts in a scene, it is not on the pasture too.</summary>
public sealed class OnlyOne : Component
{
    private SceneObject? m_double;

    public required string horseUuid { get; init; }

    protected override void OnEnabled()
    {
        if (FarmEntityHelper.isNullInstance() || ItemHelper.instance.findSelectHorseByUuid(horseUuid) is not { } horse)
            return;

        FarmEntityHelper farm = FarmEntityHelper.instance;
        m_double = (horse.horseBio == eHorseBio.Adult ? farm.getFarmHorse(horseUuid) : farm.findHorseOrFoal(isFoal: true))?.Owner;
        // One that was hidden before stays so.
        if (m_double is { ActiveSelf: true })
            m_double.SetActive(false);
        else
            m_double = null;
    }

    protected override void OnDisabled()
    {
        m_double.OrNull()?.SetActive(true);
        m_double = null;
    }
}
