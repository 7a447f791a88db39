/*
 * Adds nothing to LocalBaseItem; it is the element type that LocalItems stores.
 */
namespace Fernhoof.Items;

public class LocalItem : LocalBaseItem;
