using Engine.Hosting;
using Fernhoof.Simulation;

AppInfo.Name = "Fernhoof Farm";
// A kept farm is opened in the game: its horses get names that a developer can read.
LanguageHelper.language = eLanguage.En;
switch (args)
{
    case ["race", ..]:
        return RaceCommand.run(args[1..]);
    case ["league", ..]:
        return LeagueCommand.run(args[1..]);
    case ["days", ..]:
        return DaysCommand.run(args[1..]);
    default:
        Console.Error.WriteLine("Say \"race\", \"league\" or \"days\".");
        return 2;
}
