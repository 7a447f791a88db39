/*
 * Tries to save before it asks, since the outcome picks the question: a failed save gets the text
 * for unsaved progress. Agreeing posts QuitMsg.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>Asks before the game ends.</summary>
public static class QuitBox
{
    extension(GameUIHelper windows)
    {
        public UIMsgBox? openQuitMsgBox()
        {
            UIMsgBox? box = windows.openCommonMsgBox("common_info", StringHelper.get(LocalServer.instance.saveUsedDBs() ? "system_exit_game" : "system_exit_unsaved"), static () => GameMsgHelper.post(new QuitMsg()));
            box?.setButtons("label_quit", "common_stay");
            return box;
        }
    }
}
