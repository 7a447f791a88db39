namespace Fernhoof.Widgets;

/// <summary>The page of a tab.</summary>
public class UITabContent : Component
{
    /// <summary>Once, with its bar.</summary>
    public virtual void initialize()
    {
    }

    /// <summary>Its tab was chosen.</summary>
    public virtual void select()
    {
    }

    /// <summary>Its window is on top again.</summary>
    public virtual void resume(int selectTabItemId)
    {
    }
}
