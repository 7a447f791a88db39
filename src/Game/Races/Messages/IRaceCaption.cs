namespace Fernhoof.Races;

/// <summary>Shows what the announcer says, for those who would rather read it.</summary>
public interface IRaceCaption
{
    void showCaption(string text);

    void hideCaption();
}
