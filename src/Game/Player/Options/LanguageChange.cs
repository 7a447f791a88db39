using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Player;

/// <summary>The player picks another language.</summary>
public static class LanguageChange
{
    extension(GameLanguage)
    {
        /// <summary>Turns everything on the screen into another language where it stands, and keeps to it from now on.</summary>
        public static void change(eLanguage language)
        {
            if (language == LanguageHelper.language)
            {
                keep(language);
                return;
            }

            Action renameHorses = GivenNames.find(LocalServer.instance.getDB<HorseDB>(nameof(eDB.Horse)));
            GameLanguage.use(language);
            var translate = GameTableHelper.instance.reloadTexts();
            renameHorses();
            // Together with their names: in another language those would be taken for the player's own.
            keep(language);
            GameLanguage.show(translate);
        }
    }

    private static void keep(eLanguage language) => PlayerPrefsHelper.instance.setInt(PlayerPrefsKey.Language, (int)language);
}
