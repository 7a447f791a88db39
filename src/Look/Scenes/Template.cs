using Engine.Canvas;
using Engine.Canvas.Controls;
using Engine.Canvas.Graphics;
using Engine.Scenes;
using Fernhoof.Client;
using Fernhoof.Scenes;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Look.Scenes;

/// <summary>Shows a window or another part of the interface as its template makes it, with the names of empty texts in their places.</summary>
public static class Template
{
    public const string Scene = "template";

    /// <summary>Models need a place and a light, and some parts show nothing until the game fills them.</summary>
    public static bool CanShow(string path)
    {
        ShownTables.Read();
        return Templates.Build(path) is { Transform: RectTransform } tree && tree.GetComponentsInChildren<Graphic>().Any(IsSeen);
    }

    [SceneSource(Scene)]
    public static IEnumerable<SceneObject> Build()
    {
        ShownTables.Read();
        yield return new SceneObject("Services")
        {
            Components = [new CoroutineHelper(), new GameResourceHelper(), new GameMsgHelper(), new AndroidBackButton(), new GameUIHelper()],
        };

        var ground = Ui.box("Ground", RectTransform.Fill(), Theme.Sky);
        var scene = Ui.scene(new UIGameScene(), ground);
        var shown = Templates.Build(LookOptions.Current.Name) ?? throw new InvalidOperationException($"There is no template '{LookOptions.Current.Name}'.");
        foreach (var label in shown.GetComponentsInChildren<Label>(includeInactive: true).Where(static label => string.IsNullOrEmpty(label.Text)))
            label.Text = label.Owner.Name;
        if (shown.Transform is RectTransform)
            shown.SetParent(ground.Owner.Parent, keepWorld: false);
        yield return scene;
        if (shown.Parent is null)
            yield return shown;
    }

    /// <summary>A list without rows has only its bar, and a picture that the game chooses is empty.</summary>
    private static bool IsSeen(Graphic part) =>
        part.Color.A > 0f && part is Box or not (Image { Sprite: null } or RawImage { Texture: null }) && part.Owner.Parent?.GetComponent<ScrollBar>() is null;
}
