namespace Fernhoof.Horses;

/// <summary>A living model of a horse or foal.</summary>
public interface IHorseFigure
{
    /// <summary>Coat and hair of a horse item.</summary>
    void wearCoat(int horseId);
}

/// <summary>One that can be dressed for a race.</summary>
public interface IRacingFigure : IHorseFigure
{
    /// <summary>Dresses the horse in what the player has put on for normal races.</summary>
    void requestEquipItem();

    /// <summary>Puts on one more piece of equipment, in place of the other one for the same place.</summary>
    void tryOn(int itemId, int horseNumber = 0);
}
