namespace Fernhoof.Horses;

/// <summary>What a foal may become: odds for its grade, its favourite track and its quality.</summary>
public class LocalGrowthProbability
{
    // The bonus kinds of the three surfaces follow each other as the surfaces do.
    private const int TrackToBuff = (int)eBuff.GrassTrackUp - (int)ePreferenceTrack.Grass;

    // The lowest grade, track and quality; the answer of a foal without odds.
    private const int LowestId = 1;

    [Serialized] private List<LocalGrowthProbabilityItem> m_items = [];

    public LocalGrowthProbability()
    {
    }

    /// <summary>For a foal just conceived.</summary>
    /// <param name="gradeShares">Shares of 1, for each grade from the lowest.</param>
    public LocalGrowthProbability(IReadOnlyList<float> gradeShares)
    {
        initGrade(gradeShares);
        initTrack();
        initQuality();
    }

    /// <summary>For the foal of a hired stud.</summary>
    /// <param name="gradeOdds">Shares of 1.</param>
    public LocalGrowthProbability(IReadOnlyDictionary<eHorseGrade, float> gradeOdds)
    {
        LocalGrowthProbabilityItem item = addItem(eGrowth.Grade);
        foreach ((eHorseGrade grade, float share) in gradeOdds.OrderBy(static odds => odds.Key))
            item.addData((int)grade, eBuff.GradeUp, share * 100f);
        initTrack();
        initQuality();
    }

    /// <summary>For a horse whose grade is settled.</summary>
    public LocalGrowthProbability(eHorseGrade grade)
    {
        initGrade(grade);
        initTrack();
        initQuality();
    }

    public void initGrade(IReadOnlyList<float> gradeShares)
    {
        LocalGrowthProbabilityItem item = addItem(eGrowth.Grade);
        for (int i = 0; i < gradeShares.Count; i++)
        {
            if (gradeShares[i] > 0f)
                item.addData(i + 1, eBuff.GradeUp, gradeShares[i] * 100f);
        }
    }

    public void initGrade(eHorseGrade grade) => addItem(eGrowth.Grade).addData((int)grade, eBuff.GradeUp, 100f);

    public void initTrack()
    {
        LocalGrowthProbabilityItem item = addItem(eGrowth.Track);
        foreach (TrackTypeRow row in GameTableHelper.instance.getTable<TrackTypeTable>(eTable.TrackTypeTable).getRowList<TrackTypeRow>())
        {
            if (row.id is >= (int)ePreferenceTrack.Grass and <= (int)ePreferenceTrack.Road)
                item.addData(row.id, (eBuff)(row.id + TrackToBuff), row.percentage);
        }
    }

    public void initQuality()
    {
        LocalGrowthProbabilityItem item = addItem(eGrowth.Quality);
        foreach (HorseQualityRow row in GameTableHelper.instance.getTable<HorseQualityTable>(eTable.HorseQuality).getRowList<HorseQualityRow>())
        {
            if (row.percentage >= 0)
                item.addData(row.id, eBuff.QualityUp, row.percentage);
        }
    }

    public bool isEmpty() => m_items.Count == 0;

    public LocalGrowthProbabilityItem? findItem(eGrowth growthType) => m_items.Find(item => item.growthType == growthType);

    public LocalGrowthProbabilityItem.Data? draw(eGrowth growthType) => findItem(growthType)?.draw();

    public int drawGrade() => draw(eGrowth.Grade)?.id ?? LowestId;

    public int drawTrack() => draw(eGrowth.Track)?.id ?? LowestId;

    public int drawQuality() => draw(eGrowth.Quality)?.id ?? LowestId;

    /// <summary>Applies a growth item; answers the odds that it changed.</summary>
    public LocalGrowthProbabilityItem? use(eGrowth growthType, eBuff buffType, float probability)
    {
        LocalGrowthProbabilityItem? item = findItem(growthType);
        switch (buffType)
        {
            case eBuff.GrassTrackUp or eBuff.SandTrackUp or eBuff.SynticTrackUp:
                item?.useTrack(buffType, probability);
                break;
            case eBuff.GradeUp or eBuff.QualityUp:
                item?.useGradeOrQuality(probability);
                break;
        }
        return item;
    }

    public bool isEnableUse(eGrowth growthType) => findItem(growthType)?.isEnableUse() ?? false;

    private LocalGrowthProbabilityItem addItem(eGrowth growthType)
    {
        var item = new LocalGrowthProbabilityItem(growthType);
        m_items.Add(item);
        return item;
    }
}
