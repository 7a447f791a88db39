using Fernhoof.Client;

namespace Fernhoof.Home;

/// <summary>The left side of the farm's screen.</summary>
public class UIFarmMainLeft : Component
{
    private readonly FarmMainFSM m_FarmMainLeftFSM = new();

    /// <summary>The grade of horses that the player asked for last.</summary>
    public eHorseGrade m_Grade { get; private set; } = eHorseGrade.C;

    /// <summary>Menus that another part wants to open here are added to it.</summary>
    public FarmMainFSM menus => m_FarmMainLeftFSM;

    public void setStatusChange(eMainMenu menu) => m_FarmMainLeftFSM.Advance(menu);

    public void onButtonSelectGrade(int grade) => m_Grade = (eHorseGrade)grade;
}
