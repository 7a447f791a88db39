/*
 * Adds nothing to UIGameWindowData, since the shop window reads no data of its own.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

public class UIExpendShopWindowData : UIGameWindowData;
