namespace Fernhoof.Base;

public enum eRaceMode
{
    Normal = 1,
    League = 2,
    Spin = 3,
    LeagueCheer = 4,
}
