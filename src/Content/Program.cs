using Fernhoof.Content;
using Fernhoof.Content.Interface;
using Fernhoof.Content.Models;
using Fernhoof.Content.Settings;
using Fernhoof.Content.Sounds;
using Fernhoof.Content.Tables;
using Fernhoof.Content.Textures;

// Called by the build with the folder of the sources and the folder for the finished assets.
if (args.Length != 2)
{
    Console.Error.WriteLine("usage: Fernhoof.Content CONTENT-FOLDER ASSETS-FOLDER");
    return 2;
}

string content = Path.GetFullPath(args[0]), assets = Path.GetFullPath(args[1]);
AssetBuild build = new(content, assets);
SettingsStep.Run(build);
TableStep.Run(build);
InterfaceStep.Run(build);
ModelStep.Run(build);
TextureStep.Run(build);
SoundStep.Run(build);
ResourceStep.Run(build, Path.Combine(content, "../src"));
return build.Report();
