namespace MurvexHelper;

/// <summary>Base of the movers that fly in a curve.</summary>
public class CurveMove : BaseMove;
