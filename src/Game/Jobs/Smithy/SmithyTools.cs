/*
 * Loads the tool of a step at its place when the step begins and puts it away when the step ends.
 * The fields hold what is loaded, and findTool picks among them by step. The new shoe breaks the
 * pattern: it is loaded for one step and used again in the next, so adding the shoe has to come
 * before hammering.
 */
namespace Fernhoof.Jobs;

/// <summary>The smith's tools. One is there at a time; the new shoe stays on the hoof.</summary>
public class SmithyTools : PartTimeJobTools
{
    public SceneObject m_plierPosition = null!;
    public SceneObject m_pickerPosition = null!;
    public SceneObject m_trimToolPosition = null!;
    public SceneObject m_newHorseShoePosition = null!;
    public SceneObject m_hammerPosition = null!;

    private Plier? m_plier;
    private HorseHoofPicker? m_picker;
    private TrimTool? m_trimTool;
    /// <summary>
    /// No method here destroys it, since hammering still needs its nails.
    /// </summary>
    private HorseShoe? m_newHorseShoe;
    private Hammer? m_hammer;

    public HorseShoe? newHorseShoe => m_newHorseShoe;

    /// <summary>
    /// Gives null after the last work step, and also when the tool of a step is not loaded.
    /// </summary>
    public PickingObject? findTool(eSmithyCase step) => step switch
    {
        eSmithyCase.RemoveHorseShoe => m_plier,
        eSmithyCase.RemoveSoil => m_picker,
        eSmithyCase.Trim => m_trimTool,
        eSmithyCase.AddHorseShoe => m_newHorseShoe,
        eSmithyCase.Hammering => m_hammer,
        _ => null,
    };

    public void loadPlier() => m_plier = loadTool<Plier>(eResource.Plier, m_plierPosition);

    public void loadHorseHoofPicker() => m_picker = loadTool<HorseHoofPicker>(eResource.HorseHoofPicker, m_pickerPosition);

    public void loadTrimTool() => m_trimTool = loadTool<TrimTool>(eResource.TrimTool, m_trimToolPosition);

    public void loadNewHorseShoe() => m_newHorseShoe = loadTool<HorseShoe>(eResource.HorseShoe, m_newHorseShoePosition);

    public void loadHammer() => m_hammer = loadTool<Hammer>(eResource.Hammer, m_hammerPosition);

    public void beginRemoveHorseShoeCase() => loadPlier();

    /// <summary>
    /// The lambda reads the field when it runs, not when it is made, and the ref hands over the
    /// field itself so that destroyTool can change it.
    /// </summary>
    public void endRemoveHorseShoeCase() => putAway(m_plier, () => destroyTool(ref m_plier));

    public void beginRemoveSoilCase() => loadHorseHoofPicker();

    public void endRemoveSoilCase() => putAway(m_picker, () => destroyTool(ref m_picker));

    public void beginTrimCase() => loadTrimTool();

    public void endTrimCase() => putAway(m_trimTool, () => destroyTool(ref m_trimTool));

    public void endHammeringCase() => putAway(m_hammer, () => destroyTool(ref m_hammer));

    public void beginAddHorseShoeCase(SceneObject horseShoePosition)
    {
        loadNewHorseShoe();
        m_newHorseShoe?.beginAddHorseShoeCase(horseShoePosition);
    }

    public void endAddHorseShoeCase() => m_newHorseShoe?.endAddHorseShoeCase();

    /// <summary>
    /// Takes up the shoe left by the step before; without one, only the hammer is loaded.
    /// </summary>
    public void beginHammeringCase()
    {
        m_newHorseShoe?.beginHammeringCase();
        loadHammer();
    }
}
