/*
 * Lists the scene's objects: services, interface, then InitScene. One LocalePlugin is both a
 * component beside InitScene and its m_localePlugin, so they share the languages.
 */
using Engine.Scenes;

namespace Fernhoof;

public partial class InitScene
{
    [SceneSource(nameof(eScene.Intro))]
    private static IEnumerable<SceneObject> build()
    {
        var locale = new LocalePlugin { m_validLanguages = [eLanguage.En, eLanguage.Kr] };
        return
        [
            .. GameServices.build(),
            Ui.scene(new UIInitScene(), TitlePicture.build()),
            new SceneObject("InitScene") { Components = [locale, new InitScene { m_localePlugin = locale }] },
        ];
    }
}
