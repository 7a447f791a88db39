/*
 * Builds the hoof as one tree: a HorseFoot at the root, and below it the hoof, leg, horn, shoe
 * place, soil lumps and a box that catches the new shoe. The tags on horn, lumps and catcher tell
 * tools and shoe what they touch. The references that HorseFoot works with at run time are filled
 * in here.
 */
using System.Numerics;
using Engine.Physics;
using Engine.Rendering;
using Fernhoof.Scenery;

namespace Fernhoof.Jobs;

public partial class HorseFoot
{
    // Where the sole has soil; the shoe leaves these places free.
    private static readonly Vector2[] s_soil = [new(-0.6f, 0.75f), new(0.62f, 0.7f), new(0f, -0.05f), new(-0.72f, -0.5f), new(0.7f, -0.55f), new(0f, -1.15f)];

    [Template("Model/HorseFoot")]
    internal static SceneObject build()
    {
        SceneObject horn = ShoeingTemplates.look("smith-horn");
        horn.Tag = nameof(eTag.RoughHorseHoof);
        horn.Add(new BoxCollider { Size = new Vector3(3.9f, 4f, 2f) });
        // RoughHorseHoof fades the first material of this renderer as the horn wears.
        var rough = horn.Add(new RoughHorseHoof { m_renderer = horn.GetComponent<ModelRenderer>()! });

        // An array, because it is read twice, for m_soils and for the children; a lazy query would
        // build a second set of lumps.
        HorseHoofSoil[] lumps = [.. s_soil.Select(soil)];
        var foot = new HorseFoot
        {
            m_horseShoePosition = new SceneObject("ShoePlace", new Transform { LocalPosition = new Vector3(0f, 0f, -0.28f) }),
            m_dirtyHorseHoof = new DirtyHorseHoof { m_soils = [.. lumps] },
            m_roughHorseHoof = rough,
        };
        SceneObject hoof = ShoeingTemplates.look("smith-hoof");
        hoof.Add(new HorseHoof());
        SceneObject leg = ShoeingTemplates.look("smith-leg");
        foot.m_leg = leg.GetComponent<ModelRenderer>()!;
        return new SceneObject("HorseFoot")
        {
            Components = [foot],
            Children =
            [
                hoof, leg, horn, foot.m_horseShoePosition,
                new SceneObject("Soil") { Components = [foot.m_dirtyHorseHoof], Children = [.. lumps.Select(static lump => lump.Owner)] },
                new SceneObject("ShoeCatcher") { Tag = nameof(eTag.NewHorseShoeCollider), Components = [new BoxCollider { Size = new Vector3(1.7f, 1.7f, 4f) }] },
            ],
        };
    }

    /// <summary>
    /// Add returns the component, so the caller gets the HorseHoofSoil and reaches its object
    /// through Owner.
    /// </summary>
    private static HorseHoofSoil soil(Vector2 place, int index)
    {
        SceneObject look = ShoeingTemplates.look("smith-soil");
        look.Transform.LocalEuler = new Vector3(0f, 180f, index * 67f);
        // The scale varies with the index: 0 gives 1, 1 gives 1.24, 2 gives 1.16 and 3 gives 1.08,
        // then it repeats.
        return new SceneObject("Soil", new Transform { LocalPosition = new Vector3(place, -0.2f), LocalScale = new Vector3(1f + (index * 3 % 4 * 0.08f)) })
        {
            Tag = nameof(eTag.HorseFootSoil),
            Components = [new BoxCollider { Size = new Vector3(0.9f, 0.9f, 2.4f) }],
            Children = [look],
        }.Add(new HorseHoofSoil());
    }
}
