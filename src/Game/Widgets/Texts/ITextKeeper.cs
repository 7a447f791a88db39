namespace Fernhoof.Widgets;

/// <summary>Keeps a text that is shown later: it follows the language too.</summary>
public interface ITextKeeper
{
    void translate(Func<string, string> translate);
}
