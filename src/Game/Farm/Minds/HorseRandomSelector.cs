using Engine.Behaviour;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Scenery;
using Fernhoof.Scenes;

namespace Fernhoof.Farm;

/// <summary>What a farm horse does next: what it must, or else what it feels like.</summary>
public sealed class HorseRandomSelector : StackSelector
{
    /// <summary>The child of horses that stay where they are: hurt ones, those indoors, and copies that screens show.</summary>
    public const int StayChild = 0;

    public SharedValue<int> horseStatus { get; init; } = new();

    /// <summary>How often each child is chosen when nothing else decides.</summary>
    public IReadOnlyList<float> horseRandom { get; init; } = [];

    protected override void choose()
    {
        if (GameSceneHelper.isNullInstance() || !GameSceneHelper.getInstance().isSceneData)
            return;

        FarmHorse horse = Owner.GetComponent<FarmHorse>()!;
        bool isHurt = ItemHelper.instance.findSelectHorseByUuid(horse.horseUuid)?.isHurt == true;
        m_childrenExecutionOrder.Push(isHurt || !horse.m_isPlayFarm ? StayChild : findChild());
    }

    private int findChild()
    {
        switch (horseStatus.Value)
        {
            case 1 or (int)FarmHorse.HorseCameraStatus.Photo or (int)FarmHorse.HorseCameraStatus.Cancel:
                return horseStatus.Value;
            case (int)FarmHorse.HorseCameraStatus.RenderTexture:
                return StayChild;
        }

        if (GameSceneHelper.getInstance().subScene == eScene.HorseHouse)
            return StayChild;

        var selector = new ProbabilityHelper.Selector();
        for (int i = 0; i < horseRandom.Count; i++)
        {
            if (horseRandom[i] > 0f)
                selector.add(i, horseRandom[i]);
        }

        return selector.selectId();
    }
}
