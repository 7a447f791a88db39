/*
 * Finds the table row that describes a horse event, whichever table holds it. Follow, Feed and
 * Disease read row 1 of their own table, while the other known events are searched for by their
 * horseEvent column in a table that several events share. ProtocolReceiveItemEventReward turns a
 * null from here into a refusal.
 */
namespace Fernhoof.Care;

public static class HorseEventTables
{
    extension(GameTableHelper tables)
    {
        /// <summary>What the tables say of a horse's wish, wound or illness; null for any other event.</summary>
        public HorseEventTypeRow? getHorseEventTypeRow(eItemEvent horseEvent) => horseEvent switch
        {
            eItemEvent.Follow => tables.getRow<HorseFollowEventRow>(eTable.HorseFollowEvent, 1),
            eItemEvent.Play or eItemEvent.TakePicture or eItemEvent.MiniGame =>
                tables.getTable<HorseHeartLightningEventTable>(eTable.HorseHeartEvent).findRow(horseEvent),
            eItemEvent.Race or eItemEvent.Training =>
                tables.getTable<HorseHeartLightningEventTable>(eTable.HorseLightningEvent).findRow(horseEvent),
            eItemEvent.Feed => tables.getRow<HorseFeedEventRow>(eTable.HorseFeedEvent, 1),
            eItemEvent.Disease => tables.getRow<HorseDiseaseEventRow>(eTable.HorseDiseaseEvent, 1),
            eItemEvent.RaceInjury or eItemEvent.SelfPlayInjury =>
                tables.getTable<HorseInjuryEventTable>(eTable.HorseInjuryEvent).findRow(horseEvent),
            _ => null,
        };
    }
}
