using System.Numerics;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>Lather in one place: the sponge works it up, the water washes it away.</summary>
public class WashingBubble : ScratchObject
{
    /// <summary>The foam that is seen.</summary>
    public SceneObject m_model = null!;

    /// <summary>By <see cref="eScratch"/>.</summary>
    public List<ScratchData> m_scratchDatas = [];

    private WashingBubbles? m_bubbles;
    private Vector3 m_oriModelScale;

    public enum eScratch
    {
        Rub = 0,
        Washing = 1,
    }

    public void initialize(WashingBubbles bubbles)
    {
        m_bubbles = bubbles;
        m_oriModelScale = m_model.Transform.LocalScale;
        m_model.Transform.LocalScale = Vector3.Zero;
        foreach (ScratchData data in m_scratchDatas)
            data.oriTotalScratchValue = data.totalScratchValue;
    }

    public void rub(float scratchValue) =>
        scratch(eScratch.Rub, scratchValue, eBathRoomCase.Washing, rate => m_model.Transform.LocalScale = (1f - rate) * m_oriModelScale);

    public void washing(float scratchValue) =>
        scratch(eScratch.Washing, scratchValue, eBathRoomCase.Success, rate => m_model.Transform.LocalScale = rate * m_oriModelScale);

    public bool isDone(eScratch kind) => m_scratchDatas[(int)kind].isDone;

    public float getProgress(eScratch kind) => 1f - (m_scratchDatas[(int)kind].totalScratchValue / m_scratchDatas[(int)kind].oriTotalScratchValue);

    /// <param name="kind">What is done to it.</param>
    /// <param name="scratchValue">Metres that the tool has moved over it.</param>
    /// <param name="nextCase">What comes when all places are done.</param>
    /// <param name="showRate">Shows the share that is still to do.</param>
    private void scratch(eScratch kind, float scratchValue, eBathRoomCase nextCase, Action<float> showRate)
    {
        ScratchData data = m_scratchDatas[(int)kind];
        if (data.isDone)
            return;

        data.totalScratchValue = MathF.Max(data.totalScratchValue - scratchValue, 0f);
        showRate(data.totalScratchValue / data.oriTotalScratchValue);
        if (data.totalScratchValue > 0f)
            return;

        data.isDone = true;
        GameSoundHelper.post(eSfxId.Job_Bubble_pop);
        m_bubbles?.checkAllDone(kind, nextCase);
    }

    public class ScratchData
    {
        /// <summary>Metres still to go.</summary>
        public float totalScratchValue;

        public bool isDone;
        public float oriTotalScratchValue;
    }
}
