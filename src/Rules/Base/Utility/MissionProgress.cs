namespace MurvexHelper;

/// <summary>How far each part of a mission has come.</summary>
public class MissionProgress
{
    public int missionId;
    public List<int> progressList = [];

    public MissionProgress()
    {
    }

    public MissionProgress(int id, int missionCount)
    {
        missionId = id;
        progressList = [.. new int[missionCount]];
    }
}
