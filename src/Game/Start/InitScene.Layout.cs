/*
 * Lays out the first scene: the game's services, the title screen with its waiting text, and the
 * object that runs InitScene.
 */
using Engine.Scenes;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Start;

public partial class InitScene
{
    [SceneSource(nameof(eScene.Intro))]
    private static IEnumerable<SceneObject> build()
    {
        // One plugin serves twice: as a component of the scene and as the m_localePlugin that
        // InitScene initializes.
        var locale = new LocalePlugin { m_validLanguages = [.. GameLanguage.all] };
        var screen = new UIInitScene { m_startText = Ui.bold("Wait", RectTransform.At(Anchor.Bottom, 0f, 92f, 600f, 40f), "", 28f) };
        // The services head the list, since InitScene and the steps it starts call on them.
        return
        [
            .. GameServices.build(),
            Ui.scene(screen, TitlePicture.build(screen.m_startText)),
            new SceneObject("InitScene") { Components = [locale, new InitScene { m_localePlugin = locale }] },
        ];
    }
}
