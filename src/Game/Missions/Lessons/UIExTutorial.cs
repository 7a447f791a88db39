using Fernhoof.Widgets;

namespace Fernhoof.Missions;

/// <summary>A picture that is shown with a step.</summary>
public class UIExTutorial : Component
{
    private SetParentOption m_setParentOption = SetParentOption.notFullAndNotReset();

    public SetParentOption setParentOption
    {
        get => m_setParentOption;
        init => m_setParentOption = value;
    }
}
