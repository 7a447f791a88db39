/*
 * Declares a table whose rows add nothing to HorseRow.
 */
using Fernhoof.Horses;

namespace Fernhoof.Player;

public class FirstHorseRow : HorseRow;

public class FirstHorseTable : Table<FirstHorseRow>;
