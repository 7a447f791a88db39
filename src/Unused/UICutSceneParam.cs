namespace Fernhoof.Unused;

/// <summary>Which stretch of a cut-scene an object is for, in seconds, and how it is played.</summary>
public class UICutSceneParam : Component
{
    public float m_startTime;
    public float m_endTime;
    public eWrapMode m_wrapMode;

    public enum eWrapMode
    {
        Once = 0,
        Loop = 1,
        PingPong = 2,
    }
}
