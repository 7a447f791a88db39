namespace Fernhoof.Client;

/// <summary>A window that shows one horse.</summary>
public interface IHorseView
{
    string horseUuid { get; }

    void setName(string horseName);

    void setCondition(float condition);
}
