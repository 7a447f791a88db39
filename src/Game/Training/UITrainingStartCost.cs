/*
 * Shows the price in one label; clear writes it as 0 and leaves no blank.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Training;

/// <summary>What the chosen training costs.</summary>
public class UITrainingStartCost : Component
{
    public Label m_currencyValue = null!;

    public void setCurrencyValue(int value) => m_currencyValue.Text = StringHelper.getCommaInt(value);

    public void clear() => setCurrencyValue(0);
}
