namespace Fernhoof;

public class FirstHorseRow : HorseRow;

public class FirstHorseTable : Table<FirstHorseRow>;
