using System.Numerics;
using Engine.Rendering;

namespace Fernhoof.Horses;

/// <summary>Coat and hair of a horse, on any of the horse models.</summary>
public static class HorseLooks
{
    private static readonly string[] s_hair = ["Mane", "Tail"];

    /// <summary>Does nothing for an object without a model, or a kind of horse without a row.</summary>
    public static void dress(SceneObject? body, LocalMyHorse horse)
    {
        if (body?.GetComponentInChildren<ModelRenderer>(includeInactive: true) is not { } model
            || GameTableHelper.instance.getRow<HorseTotalRow>(eTable.HorseTotalTable, horse.id) is not { } row)
        {
            return;
        }

        if (GameTableHelper.instance.getResourcePath(row.textureId) is { } coat)
            model.Wear(coat);
        if (Color.TryParse(row.furHexcoded, out Color hair))
        {
            foreach (string paint in s_hair)
                model.SetPaint(paint, new(hair.R, hair.G, hair.B, 1f));
        }
    }

    /// <summary>Of the leg above a hind hoof, which may wear a white sock.</summary>
    public static Color findLegColour(LocalMyHorse horse)
    {
        var model = new ModelRenderer("models/horse");
        if (GameTableHelper.instance.getRow<HorseTotalRow>(eTable.HorseTotalTable, horse.id) is { } row && GameTableHelper.instance.getResourcePath(row.textureId) is { } coat)
            model.Wear(coat);

        bool isWhite = model.Paint[model.Model.FindPaint("LegMarks")].W > 0f;
        Vector4 colour = model.Paint[model.Model.FindPaint(isWhite ? "White" : "Points")];
        return new Color(colour.X, colour.Y, colour.Z);
    }
}
