namespace MurvexHelper;

/// <summary>How many instances of a template are kept ready.</summary>
public class CreatePoolData
{
    public string resPath = "";
    public int initCount;
    public int maxCount;
    public bool isUi;
    public bool isAsync;
    public int reallocateCount;
}
