using Fernhoof.Content.Models;

// Called by the build with the folder of the sources and the folder for the finished assets.
if (args.Length != 2)
{
    Console.Error.WriteLine("usage: Fernhoof.Content CONTENT-FOLDER ASSETS-FOLDER");
    return 2;
}

string content = Path.GetFullPath(args[0]), assets = Path.GetFullPath(args[1]);
ModelStep.Run(content, assets);
Console.WriteLine("Assets are up to date.");
return 0;
