using Fernhoof.Client;
using Fernhoof.Items;

namespace Fernhoof.Horses;

/// <summary>What screens ask of horses and their gear as such.</summary>
public static class HorseFacts
{
    extension(GameHelper)
    {
        public static bool isInjuryOrDiseaseEvent(eItemEvent itemEvent) => HorseEvents.isInjuryOrDiseaseEvent(itemEvent);

        public static bool isShoesItem(int parentsType, int childType) => EquipEffects.isShoesItem(parentsType, childType);
    }
}
