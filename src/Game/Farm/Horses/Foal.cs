/*
 * Gives the foal its model, coat and stroking. loadModel binds the stroke to the model's body
 * collider, and OnUpdate runs it only between beginBodyStroke and endBodyStroke. FoalCompany takes
 * over the animation with stopCoroutine and hands it back through selectFoalAnimation, which also
 * runs on enabling.
 */
using Fernhoof.Horses;

namespace Fernhoof.Farm;

/// <summary>The young one on the farm.</summary>
public partial class Foal : HorseAnimation, IHorseFigure
{
    public FoalCompany m_company = null!;

    private readonly FoalStroke m_bodyStroke = new();
    private FoalModel? m_foalModel;

    public FoalModel? foalModel => m_foalModel;

    public override void loadModel()
    {
        m_foalModel = popModel<FoalModel>(eResource.FoalModel);
        if (m_foalModel is null)
            return;

        m_foalModel.resetScale();
        m_bodyStroke.initialize(m_foalModel.bodyCollider);
    }

    /// <summary>Coat and hair of a horse item.</summary>
    public void wearCoat(int horseId)
    {
        // An id without a table row leaves the coat as it is.
        if (GameTableHelper.instance.getRow<HorseTotalRow>(eTable.HorseTotalTable, horseId) is not { } coat)
            return;

        // Call this after loadModel: while there is no model the coat is dropped, not kept for
        // later.
        m_foalModel?.UpdateTextureHorse(GameTableHelper.instance.getResourcePath(coat.textureId));
        m_foalModel?.UpdateColorHair(coat.furHexcoded);
    }

    public void copyMilkPointTransform(SceneObject target) => m_foalModel?.copyMilkPointTransform(target);

    public void beginBodyStroke() => m_bodyStroke.isActive = true;

    public void endBodyStroke() => m_bodyStroke.isActive = false;

    protected override void OnEnabled() => selectFoalAnimation();

    protected override void OnDisabled() => stopCoroutine();

    protected override void OnUpdate()
    {
        if (m_bodyStroke.isActive)
            m_bodyStroke.update();
    }
}
