namespace MurvexHelper;

/// <summary>Whoever answers the back key.</summary>
public interface IBackKeyHandler
{
    bool isBlock { set; }
}
