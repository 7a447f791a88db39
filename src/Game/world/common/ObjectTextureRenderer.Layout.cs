/*
 * Builds the two sizes of the picture studio, which differ only in name and in where the camera
 * stands and looks. Models are later hung under Place, which is also the camera's subject.
 */
using System.Numerics;
using Engine.Rendering;

namespace Fernhoof;

public partial class ObjectTextureRenderer
{
    // Far below everything: no other camera looks there.
    private static readonly Vector3 s_studio = new(0f, -500f, 0f);

    [Template("Model/ObjectTextureRenderer")]
    private static SceneObject build() => build("ObjectTextureRenderer", new Vector3(3.4f, 1.85f, 4.6f), new Vector3(0f, 1.12f, 0.12f));

    [Template("Model/ObjectTextureRenderer2")]
    private static SceneObject buildSmall() => build("ObjectTextureRenderer2", new Vector3(2.1f, 1.15f, 2.9f), new Vector3(0f, 0.72f, 0.05f));

    private static SceneObject build(string name, Vector3 eye, Vector3 target)
    {
        var place = new SceneObject("Place");
        // The base angle: OnWake remembers it, and setRenderTexture widens it when the picture is
        // narrower than 1.05 times its height.
        var camera = new Camera { FieldOfView = 27f, Subject = place, Background = CameraBackground.Color, OnlyWhenShown = true };
        var eyes = new SceneObject("Camera", new Transform { LocalPosition = eye }) { Components = [camera] };
        // Aimed before it gets a parent, so eye and target share the same local space; the whole
        // studio is then moved down together.
        eyes.Transform.LookAt(target);
        return new(name, new Transform { LocalPosition = s_studio })
        {
            Components = [new ObjectTextureRenderer { m_camera = camera, m_objectPosition = place }],
            Children = [place, eyes],
        };
    }
}
