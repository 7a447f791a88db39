/*
 * Holds the parts of the hoof and the worn shoe on it. initialize readies soil and horn and tints
 * the leg like the current horse. The step that removes the shoe is framed by a begin call, which
 * spawns the shoe at its place, and an end call, which destroys it.
 */
using Engine.Rendering;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>The hoof that is shod.</summary>
public partial class HorseFoot : Component
{
    /// <summary>The place of a shoe.</summary>
    public SceneObject m_horseShoePosition = null!;

    public DirtyHorseHoof m_dirtyHorseHoof = null!;
    public RoughHorseHoof m_roughHorseHoof = null!;

    public ModelRenderer m_leg = null!;

    private HorseShoe? m_dirtyHorseShoe;

    public SceneObject horseShoePosition => m_horseShoePosition;

    /// <summary>The worn shoe, while it is there.</summary>
    public HorseShoe? dirtyHorseShoe => m_dirtyHorseShoe.OrNull();

    public void initialize()
    {
        m_dirtyHorseHoof.initialize();
        m_roughHorseHoof.initialize();
        // Without a current horse the leg keeps the colour of its material.
        if (JobHorse.findCurrent() is { } horse)
            m_leg.Materials[0].Color = HorseLooks.findLegColour(horse);
    }

    public void beginRemoveHorseShoeCase()
    {
        loadDirtyHorseShoe();
        m_dirtyHorseShoe?.beginRemoveHorseShoeCase();
    }

    public void loadDirtyHorseShoe()
    {
        m_dirtyHorseShoe = GameResourceHelper.spawn<HorseShoe>(eResource.HorseShoe);
        if (m_dirtyHorseShoe is not null)
            GraphicHelper.setParent(m_horseShoePosition, m_dirtyHorseShoe.Owner);
    }

    public void endRemoveHorseShoeCase() => destroyDirtyHorseShoe();

    public void destroyDirtyHorseShoe()
    {
        // Reads the property, so that OrNull filters the shoe first; the field is then cleared and
        // keeps no destroyed shoe.
        dirtyHorseShoe?.Owner.Destroy();
        m_dirtyHorseShoe = null;
    }
}
