/*
 * Gives this window's data a type of its own, without added fields.
 */
namespace Fernhoof;

public class UIExpendShopWindowData : UIGameWindowData;
