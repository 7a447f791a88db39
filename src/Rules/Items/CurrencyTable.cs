/*
 * Gives currencies a table of item rows that adds no columns.
 */
namespace Fernhoof.Items;

public class CurrencyRow : ItemRow;

public class CurrencyTable : Table<CurrencyRow>;
