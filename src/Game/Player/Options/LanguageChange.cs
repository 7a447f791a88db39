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
            PlayerPrefsHelper.instance.setInt(PlayerPrefsKey.Language, (int)language);
            if (language == LanguageHelper.language)
                return;

            Action renameHorses = GivenNames.find(LocalServer.instance.getDB<HorseDB>(nameof(eDB.Horse)));
            GameLanguage.use(language);
            var translate = GameTableHelper.instance.reloadTexts();
            renameHorses();
            GameLanguage.show(translate);
        }
    }
}
