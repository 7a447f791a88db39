/*
 * Lets the player leave a lesson by the skip button or by Escape. Both open a question box, and
 * its OK runs skip, which clears the step, marks the lesson as seen and switches the manager off.
 * m_skipMsgBox holds the open box, so that no second one is opened and Escape can close it.
 */
using Engine.Input;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Missions;

// Leaving a lesson.
public partial class UITutorialManager
{
    private readonly Skip m_skip = new();

    private UIMsgBox? m_skipMsgBox;

    public void onSkip() => openSkipMsgBox();

    protected override void OnUpdate()
    {
        if (!isRunning() || !InputState.Current.WasPressed(Key.Escape))
            return;

        if (m_skipMsgBox.IsAlive())
            closeSkipWindow();
        else if (m_curTutorialType == eTutorialType.None)
            setNextId(); // It was the last step: nothing is left to skip.
        else
            openSkipMsgBox();
    }

    private void openSkipMsgBox()
    {
        if (m_skipMsgBox.IsAlive())
            return;

        m_skipMsgBox = GameUIHelper.getInstance().openOkCancelMsgBox(
            StringHelper.get("common_information"), StringHelper.get("tutorial_skip"), eResource.UIMsgBoxCommon,
            () =>
            {
                m_skipMsgBox = null;
                skip();
            },
            () => m_skipMsgBox = null);
    }

    private void closeSkipWindow()
    {
        m_skipMsgBox.OrNull()?.onClose();
        m_skipMsgBox = null;
    }

    private void skip()
    {
        // Read before destroyStep, which sets m_curId to 0.
        if (getTable().getRow(m_curId) is { } row)
            FirebaseAnalytics.logEvent(row.skipAnalysticsId);
        // Returns early for a step that isn't registered, so routines and extra resource are
        // cleared below as well.
        destroyStep(m_curId);
        StopAllRoutines();
        destroyExResource();
        end();
        SetTutorialEnable(false);
    }

    private sealed class Skip
    {
        public SceneObject button = null!;
        public float activeDelay = 2f;
    }
}
