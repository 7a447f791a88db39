namespace Fernhoof.Client;

/// <summary>A window that lists missions.</summary>
public interface IMissionList
{
    void refresh();
}
