using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>Can be held, and does nothing by it.</summary>
public class UIHoldableButtonTab : UIHoldableButton;
