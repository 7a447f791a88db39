using Fernhoof.Base;
using Fernhoof.Start;
using Fernhoof.Widgets;

namespace Fernhoof.Look.Scenes;

/// <summary>The game's tables, with their texts in the language that was asked for.</summary>
internal static class ShownTables
{
    /// <summary>Reads them, unless they are there already.</summary>
    public static GameTableHelper Read()
    {
        GameLanguage.use(LookOptions.Current.Language);
        if (GameTableHelper.instance.tableCount == 0)
            GameTableHelper.instance.initialize(GameTables.all);
        return GameTableHelper.instance;
    }
}
