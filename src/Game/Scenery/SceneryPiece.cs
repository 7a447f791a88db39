using System.Numerics;
using Engine.Rendering;

namespace Fernhoof.Scenery;

/// <summary>Puts models into a scene that are only there to be seen.</summary>
public static class SceneryPiece
{
    /// <param name="model">Name of the model, such as "tree-oak".</param>
    /// <param name="x">Metres to the right.</param>
    /// <param name="z">Metres ahead.</param>
    /// <param name="yaw">Degrees to the right that its front is turned from straight ahead.</param>
    /// <param name="size">Factor.</param>
    /// <param name="fineUpTo">Metres from the eye at which the simple mesh takes over.</param>
    public static SceneObject place(string model, float x, float z, float yaw = 0f, float size = 1f, float fineUpTo = 35f) =>
        place(ResourceStore.Load<ModelFile>("models/" + model) ?? throw new ArgumentException($"There is no model '{model}'.", nameof(model)), x, z, yaw, size, fineUpTo);

    /// <summary>The same for a model that is there already.</summary>
    public static SceneObject place(ModelFile model, float x, float z, float yaw = 0f, float size = 1f, float fineUpTo = 35f) =>
        new(model.Name, new Transform { LocalPosition = new Vector3(x, 0f, z), LocalEuler = new Vector3(0f, yaw, 0f), LocalScale = new Vector3(size) })
        {
            Components = [new ModelRenderer(model) { LevelDistances = [fineUpTo, fineUpTo * 4f] }],
        };

    /// <summary>The same, for what is too flat or too far away to throw a shadow.</summary>
    public static SceneObject placeFlat(string model, float x, float z, float yaw = 0f, float size = 1f, float fineUpTo = 35f) =>
        withoutShadow(place(model, x, z, yaw, size, fineUpTo));

    public static SceneObject withoutShadow(SceneObject piece)
    {
        piece.GetComponent<ModelRenderer>()!.CastsShadow = false;
        return piece;
    }

    /// <summary>Hangs the sails on a windmill; they turn in a light wind.</summary>
    public static SceneObject withSails(SceneObject mill)
    {
        SceneObject sails = place("windmill-sails", 0f, 0f, fineUpTo: 80f);
        sails.Transform.LocalPosition = new Vector3(0f, 4.9f, 1.5f);
        sails.Add(new Spin { m_degrees = new Vector3(0f, 0f, -24f) });
        sails.SetParent(mill, keepWorld: false);
        return mill;
    }

    /// <summary>A turn and a size that look random but are the same each time.</summary>
    public static (float yaw, float size) vary(int seed) => (seed * 137.5f % 360f, 0.85f + (seed * 0.618f % 1f * 0.4f));
}
