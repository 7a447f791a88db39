namespace Fernhoof.Client;

/// <summary>What messages ask of the bar with level, condition and currencies.</summary>
public interface ITopBar
{
    void setCondition(float condition);

    void setLevel(LevelExp userLevel);

    /// <summary>Shows what the player has, at once.</summary>
    void setCurrencies();
}
