/*
 * Passes calls on to the gauge that was added for a kind. Values and dashes go to the kind that is
 * named, while switching on or off and the default motion concern the Normal gauge alone.
 */
namespace Fernhoof.Races;

/// <summary>The gallop gauges of a race by their kinds. Kinds that it does not hold are ignored.</summary>
public class UIRaceGallopGaugeGroup
{
    private readonly Dictionary<eGallopGauge, UIRaceGallopGauge> m_gallopGauges = [];

    /// <summary>
    /// A second gauge of the same kind replaces the first.
    /// </summary>
    public void add(eGallopGauge kind, UIRaceGallopGauge gauge) => m_gallopGauges[kind] = gauge;

    /// <summary>
    /// Null also when the gauge of that kind is not a T.
    /// </summary>
    public T? get<T>(eGallopGauge kind)
        where T : UIRaceGallopGauge => m_gallopGauges.GetValueOrDefault(kind) as T;

    public void setEnable(bool isEnabled) => get<UIRaceGallopGauge>(eGallopGauge.Normal)?.Owner.SetActive(isEnabled);

    public void setDefaultDashMotion() => get<UIRaceGallopGauge>(eGallopGauge.Normal)?.setDefaultDashMotion();

    public void setGallopGauge(eGallopGauge kind, float value) => get<UIRaceGallopGauge>(kind)?.setDestValue(value);

    public void setDash(eGallopGauge kind, bool isDash) => get<UIRaceGallopGauge>(kind)?.setDash(isDash);

    public void inLastTrackPositionEvent() => setEnable(false);
}
