using Fernhoof.Races;

namespace Fernhoof.Unused;

/// <summary>A gauge for the last gallop alone. It stays hidden until a race shows it.</summary>
public partial class UIRaceLastGallopGauge : UIRaceGallopGauge
{
    public override void initialize(UIRaceMediator mediator)
    {
        base.initialize(mediator);
        Owner.SetActive(false);
    }

    public override void beginCountDownCase() => Owner.SetActive(false);
}
