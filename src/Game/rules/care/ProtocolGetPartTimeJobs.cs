/*
 * Answers with the current horse's level, or 0 when there is no current horse.
 */
namespace Fernhoof;

public class ProtocolGetPartTimeJobs : GameProtocol<C2S_GetPartTimeJobs, S2C_GetPartTimeJobs>
{
    protected override S2C_GetPartTimeJobs answer(C2S_GetPartTimeJobs request) =>
        new() { horseLevel = getDB<HorseDB>(eDB.Horse).getCurHorse()?.levelExp.level ?? 0 };
}
