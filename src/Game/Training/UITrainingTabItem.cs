/*
 * Gives training tab items a type of their own, without added behaviour.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Training;

public class UITrainingTabItem : UITabItem;
