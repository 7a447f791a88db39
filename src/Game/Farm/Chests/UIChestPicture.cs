using Engine.Rendering;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>Shows a chest.</summary>
public class UIChestPicture : UIModelPicture
{
    private ChestModel? m_chest;

    public ChestModel? chest => m_chest.OrNull();

    /// <summary>The chest drops in, rattles and opens.</summary>
    public void open(int boxId, Action endOpenAnimationCallback)
    {
        load(boxId, endOpenAnimationCallback);
        chest?.open();
        if (chest is null)
            endOpenAnimationCallback();
    }

    /// <summary>The chest drops in and waits.</summary>
    public void show(int boxId)
    {
        load(boxId, null);
        chest?.appear();
    }

    /// <summary>A chest that can be opened again and again. Null when nobody could see it.</summary>
    public BoxModel? showBox(int boxId)
    {
        clear();
        int kind = GameTableHelper.instance.getRow<ItemRow>(eTable.Item, boxId)?.childType ?? 1;
        if (!isSeen || GameResourceHelper.spawn<BoxModel>(eResource.Chest01 + (kind is >= 2 and <= 5 ? kind - 1 : 0)) is not { } box)
            return null;

        // Many of these may stand side by side.
        if (photograph(box.Owner) is { } camera)
            camera.DrawsShadows = false;
        return box;
    }

    public override void clear()
    {
        base.clear();
        m_chest = null;
    }

    private void load(int boxId, Action? endOpenAnimationCallback)
    {
        clear();
        if (!isSeen || GameResourceHelper.spawn<ChestModel>(eResource.ChestModel) is not { } model)
            return;

        m_chest = model;
        model.initialize(boxId, endOpenAnimationCallback);
        photograph(model.Owner);
    }

    private Camera? photograph(SceneObject model) => photograph(model, eye: new(0f, 1.7f, -4.4f), height: 0.62f, fieldOfView: 22f, sharpness: 1.5f);
}
