namespace Fernhoof.Online;

/// <summary>A copy of the game as it was kept: when it was made, in words, and for comparing.</summary>
public sealed record SavedGameInfo(long PlayedTime, string Description);

/// <summary>Keeps copies of the game outside the game. Each call answers once, on a later frame.</summary>
public interface ISavedGames
{
    /// <summary>Null when there is no copy of that name, or it can't be reached.</summary>
    void open(string name, Action<SavedGameInfo?> done);

    void read(string name, Action<byte[]?> done);

    void commit(string name, byte[] data, SavedGameInfo info, Action<bool> done);
}
