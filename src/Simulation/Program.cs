using Engine.Hosting;
using Fernhoof.Simulation;

AppInfo.Name = "Fernhoof Farm";
switch (args)
{
    case ["race", ..]:
        return RaceCommand.run(args[1..]);
    case ["days", ..]:
        return DaysCommand.run(args[1..]);
    default:
        Console.Error.WriteLine("Say \"race\" or \"days\".");
        return 2;
}
