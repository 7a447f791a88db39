/*
 * Builds a scene in which one horse model, in four coats, appears on four interface cards. For
 * each coat a camera renders its own horse into a texture, and a card on the shared canvas shows
 * that same texture. Horses and cameras are yielded as they are made; the canvas comes last, once
 * its cards are attached.
 */
using System.Numerics;
using Engine.Canvas;
using Engine.Canvas.Graphics;
using Engine.Maths;
using Engine.Rendering;
using Engine.Scenes;

namespace Fernhoof.Look.Scenes;

/// <summary>Horses in an interface. All four stand in one place on one layer; each camera sees only its own.</summary>
public static class Portraits
{
    [SceneSource("portraits")]
    public static IEnumerable<SceneObject> build()
    {
        var model = ResourceStore.Load<ModelFile>("models/horse")!;
        var canvas = new SceneObject("Canvas", new RectTransform()) { Components = [new CanvasRoot()] };
        string[] coats = ["coat/bay", "coat/palomino", "coat/rose", "coat/dapple"];
        for (int i = 0; i < coats.Length; i++)
        {
            // Square like the 270 by 270 picture that shows it, so the horse is not stretched.
            var picture = new RenderTexture(512, 512) { Name = coats[i] };
            var horse = Meadow.Horse(model, coats[i], Vector3.Zero, 0f);
            var rig = new SceneObject("Rig")
            {
                Components = [new Camera { FieldOfView = 25f, Target = picture, Subject = horse, Background = CameraBackground.Color }],
            };
            rig.Transform.LocalPosition = new Vector3(3.4f, 1.9f, 4.6f);
            // The camera is about 5.7 units from this point, where 25 degrees take in about 2.5
            // units.
            rig.Transform.LookAt(new Vector3(0f, 1f, 0.1f));
            yield return horse;
            yield return rig;
            // Offsets come to -450, -150, 150 and 450, which centres the row and leaves 20 between
            // cards 280 wide.
            var card = new SceneObject("Card", new RectTransform { SizeDelta = new(280f, 380f), AnchoredPosition = new((i - 1.5f) * 300f, 0f) })
            {
                Components = [new Box { Color = Color.Hex(0xF6EBD4) }],
                Children =
                [
                    new SceneObject("Picture", new RectTransform { SizeDelta = new(270f, 270f) }) { Components = [new RawImage { Texture = picture }] },
                ],
            };
            card.SetParent(canvas, keepWorld: false);
        }
        foreach (var each in Meadow.Surroundings())
            yield return each;
        yield return Meadow.Eye(new Vector3(0f, 2f, 90f), new Vector3(0f, 3f, 200f), 50f);
        yield return canvas;
    }
}
