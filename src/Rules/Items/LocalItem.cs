namespace Fernhoof;

public class LocalItem : LocalBaseItem;
