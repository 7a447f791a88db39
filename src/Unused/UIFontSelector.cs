using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>Gives the label beside it the font that its language wants.</summary>
public class UIFontSelector : Component
{
    public void selectFont()
    {
        if (LanguageHelper.language == eLanguage.Jp && !FontHelper.isNullInstance() && FontHelper.instance.jp is { } font && GetComponent<Label>() is { } label)
            label.Weight = font;
    }

    protected override void OnWake() => selectFont();
}
