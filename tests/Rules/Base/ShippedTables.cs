using Fernhoof.Base;
using Fernhoof.Start;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>The registry with the tables that the build has made. Loaded once for each life of the singleton.</summary>
public static class ShippedTables
{
    public static GameTableHelper load()
    {
        if (GameTableHelper.instance.tableCount == 0)
        {
            LanguageHelper.language = eLanguage.En;
            GameTableHelper.instance.initialize(GameTables.all);
        }

        return GameTableHelper.instance;
    }
}
