namespace Engine.Hosting;

/// <summary>What the system does for people to whom keys are hard to press. Each has a few switches, which are bits.</summary>
public interface IKeyAids
{
    uint Read(KeyAid aid);

    /// <summary>As the player has chosen them; what programs change for a while isn't kept there.</summary>
    uint ReadChosen(KeyAid aid);

    /// <summary>Until the player signs out.</summary>
    void Write(KeyAid aid, uint switches);
}

public enum KeyAid
{
    StickyKeys,
    FilterKeys,
}
