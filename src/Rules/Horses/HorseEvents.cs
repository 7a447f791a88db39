namespace Fernhoof.Horses;

public static class HorseEvents
{
    public static bool isInjuryOrDiseaseEvent(eItemEvent itemEvent) =>
        itemEvent is eItemEvent.Disease or eItemEvent.RaceInjury or eItemEvent.SelfPlayInjury;

    /// <summary>A horse that has finished something recovers next. Whoever asked starts the timer.</summary>
    public static void restWhenTired(this LocalMyHorse horse)
    {
        if (horse.itemEvent == eItemEvent.None && horse.isAdult() && !horse.isFullCondition)
            horse.itemEvent = eItemEvent.Condition;
    }
}
