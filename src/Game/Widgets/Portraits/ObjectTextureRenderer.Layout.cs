/*
 * Builds the portrait studio in code for two templates: a turned stand for the model and a camera
 * aimed at it, both handed to the renderer component above them. Horse and foal share the lens, so
 * the foal is framed by a nearer camera, 3.2 away instead of 4.6, that looks lower.
 */
using System.Numerics;
using Engine.Rendering;

namespace Fernhoof.Widgets;

public partial class ObjectTextureRenderer
{
    [Template("Model/ObjectTextureRenderer")]
    internal static SceneObject buildForHorse() => build(new Vector3(0f, 1.05f, -4.6f), new Vector3(0f, 0.66f, 0f));

    [Template("Model/ObjectTextureRenderer2")]
    internal static SceneObject buildForFoal() => build(new Vector3(0f, 0.75f, -3.2f), new Vector3(0f, 0.43f, 0f));

    /// <summary>From the front and a little from its left, as horses are photographed.</summary>
    private static SceneObject build(Vector3 eye, Vector3 towards)
    {
        var stand = new SceneObject("Object", new Transform { LocalEuler = new Vector3(0f, 128f, 0f) });
        var camera = new SceneObject("Camera", new Transform { LocalPosition = eye });
        // Aimed before the camera has a parent, so eye and towards both count from the origin,
        // where the stand is.
        camera.Transform.LookAt(towards);
        var lens = camera.Add(new Camera { FieldOfView = 19.5f, Subject = stand, Background = CameraBackground.Color });
        return new SceneObject("ObjectTextureRenderer")
        {
            Components = [new ObjectTextureRenderer { m_camera = lens, m_objectPosition = stand }],
            Children = [stand, camera],
        };
    }
}
