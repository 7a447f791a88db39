namespace Fernhoof;

public class C2S_Mating : C2S
{
    public string maleUuid = "";
    public string femaleUuid = "";
    public string npcUuid = "";
    public int goldId;
    public int exp;

    /// <summary>Row of a hired stud, who takes the place of the player's own; 0 for none.</summary>
    public int studHorseId;

    public C2S_Mating() => m_pid = (int)eProtocol.Mating;
}

public class S2C_Mating : S2C
{
    public string femaleUuid = "";
    public string npcUuid = "";
    public int exp;
    public bool mateFail;
    public LocalMyHorse? newHorse;
    public LocalBaseItem? currencyItem;

    /// <summary>Some studs want gems as well.</summary>
    public LocalBaseItem? gem;
}
