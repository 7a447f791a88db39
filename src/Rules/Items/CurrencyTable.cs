namespace Fernhoof;

public class CurrencyRow : ItemRow;

public class CurrencyTable : Table<CurrencyRow>;
