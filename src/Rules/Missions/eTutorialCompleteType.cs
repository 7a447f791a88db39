namespace Fernhoof.Missions;

/// <summary>How the end of a tutorial is announced.</summary>
public enum eTutorialCompleteType
{
    None = 0,
    OpenMsgBox = 1,
    ShowToast = 2,
}
