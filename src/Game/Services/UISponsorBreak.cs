using System.Collections;
using System.Globalization;
using Engine.Input;
using Fernhoof.Widgets;

namespace Fernhoof.Services;

/// <summary>A short pause with a tip. Once the time is over it goes by itself, and by its button a little sooner.</summary>
public partial class UISponsorBreak : Component
{
    public const float Seconds = 2f;

    private const float Thanks = 1.2f;

    private const int TipCount = 8;

    private Label m_tip = null!;
    private Label m_why = null!;
    private Label m_left = null!;
    private Box m_time = null!;
    private Button m_continue = null!;
    private bool m_isOver;

    /// <summary>More than usual is explained.</summary>
    public float seconds { get; set; } = Seconds;

    /// <summary>Runs once, when the player goes on.</summary>
    public Action? closed { get; set; }

    protected override void OnStart()
    {
        m_why.Owner.SetActive(seconds > Seconds);
        int tip = RandomSource.Current.Range(1, TipCount + 1);
        m_tip.Text = StringHelper.get(string.Create(CultureInfo.InvariantCulture, $"break_tip_{tip:00}"));
        StartRoutine(coWait());
    }

    protected override void OnUpdate()
    {
        if (!m_isOver || !InputState.Current.WasPressed(Key.Escape))
            return;

        // The same press must not also close what lies below.
        AndroidBackButton.instance.resetReady();
        onContinue();
    }

    private IEnumerator coWait()
    {
        var time = (RectTransform)m_time.Transform;
        float width = time.Width;
        double start = Time.UnscaledElapsed;
        Ui.setEnabled(m_continue, false);
        for (float passed = 0f; passed < seconds; passed = (float)(Time.UnscaledElapsed - start))
        {
            time.Width = width * passed / seconds;
            m_left.Text = StringHelper.get("break_left", (int)MathF.Ceiling(seconds - passed));
            yield return null;
        }

        time.Width = width;
        m_left.Text = StringHelper.get("break_ready");
        Ui.setEnabled(m_continue, true);
        m_isOver = true;
        yield return Wait.RealSeconds(Thanks);
        onContinue();
    }

    private void onContinue()
    {
        // The time may end in the frame in which the button is pressed.
        Action? told = closed;
        closed = null;
        ServiceSheet.close(this);
        told?.Invoke();
    }
}
