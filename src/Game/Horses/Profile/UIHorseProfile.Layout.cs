/*
 * Makes the controls of a horse card and stores them in the profile's fields, through which the
 * rest of the class fills and switches them. stage shows the horse itself; care and careLine show
 * its state in a large or a small form. Both of these assign the same fields, so a card should use
 * one of them, or the later call takes the fields over. Condition, Status and Trained fill the
 * same area and take turns there.
 */
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

// Parts that screens build their horse cards of.
public partial class UIHorseProfile
{
    private static readonly Color s_meadow = Color.Hex(0x7FCB7A);

    /// <summary>The horse itself, with its name, grade and quality; arrows lead to the others. They are counted at the bottom, or where told.</summary>
    internal SceneObject stage(RectTransform rect, bool canRename, bool canBrowse, RectTransform? count = null)
    {
        // The insets make room for optional parts. The rename button begins 90 from the right and
        // is 46 wide, so it reaches 136, and the name then ends at 144 instead of 92. With
        // browsing the portrait ends 38 above the bottom instead of 8, which leaves space for the
        // counter.
        SceneObject stage = Ui.box("Stage", rect, Theme.well(s_meadow),
            m_portrait = Ui.portrait("Horse", RectTransform.Fill(10f, 50f, 10f, canBrowse ? 38f : 8f)),
            m_imgGender = Ui.gender(RectTransform.At(Anchor.TopLeft, 16f, -14f, 40f, 40f)),
            m_txtName = Ui.bold("Name", RectTransform.TopBar(44f, 64f, canRename ? 144f : 92f, 10f), "", 34f, Color.Hex(0x1D6A2B), Anchor.Left),
            m_grade = Ui.horseGrade("Grade", RectTransform.At(Anchor.TopLeft, 18f, -62f, 220f, 30f)),
            m_horseQuality = Ui.quality("Quality", RectTransform.At(Anchor.TopRight, -14f, -12f, 66f, 66f)));
        // The name is typed by a player, so tags in it are shown as text.
        m_txtName.HasMarkup = false;
        if (canRename)
        {
            m_namingButton = Ui.iconButton("Rename", RectTransform.At(Anchor.TopRight, -90f, -14f, 46f, 46f), "mark_edit", onNaming, eButtonLook.Calm, tip: "label_rename").Owner;
            // With keepWorld false the rect given above counts from the stage, its new parent.
            m_namingButton.SetParent(stage, keepWorld: false);
        }

        if (canBrowse)
        {
            // previousButton and nextButton also enter the arrows in the list of the base class,
            // where setSelectHorse disables them while there are fewer than two horses.
            SceneObject[] parts =
            [
                previousButton(RectTransform.At(Anchor.Left, 12f, -10f, 56f, 64f)),
                nextButton(RectTransform.At(Anchor.Right, -12f, -10f, 56f, 64f)),
                Ui.box("CountGround", count ?? RectTransform.At(Anchor.Bottom, 0f, 10f, 84f, 32f), Theme.Pill,
                    m_txtHorseCount = Ui.label("Count", RectTransform.Fill(6f, 0f, 6f, 2f), "", 20f, Color.White)),
            ];
            foreach (SceneObject part in parts)
                part.SetParent(stage, keepWorld: false);
            // Appends instead of replacing, so entries that were there before stage was called
            // remain.
            m_ownerOnly = [.. m_ownerOnly, .. parts];
        }

        return stage;
    }

    /// <summary>Its condition and the way to its feed; while it is busy instead what it does, how long, and a button to end that.</summary>
    internal SceneObject care(RectTransform rect)
    {
        var ok = Ui.button("Ok", RectTransform.At(Anchor.Right, -12f, 0f, 170f, 54f), StringHelper.get("common_ok"), onOk);
        var skip = Ui.button("Skip", RectTransform.At(Anchor.Right, -12f, 0f, 170f, 54f), StringHelper.get("label_speed_up"), OnClickSkip, eButtonLook.Magic);
        // The Ok button also serves for curing, so its text is kept where the label can be
        // changed.
        m_textCureButton = ok.text;
        // Ok is entry 0 and Skip entry 1, here and in careLine; keep both the same. The two
        // buttons cover each other, so they are not meant to show together.
        m_objButtonState = [ok.Owner, skip.Owner];
        // The condition bar stretches with the row. Being 196 narrower and moved 78 to the left,
        // it leaves 20 free on the left and 176 on the right, of which the feed button takes 12 +
        // 150 = 162.
        return Ui.box("Care", rect, Theme.Row,
            m_conditionObj = Ui.group("Condition", RectTransform.Fill(),
                m_conditionBar = Ui.conditionBar("Bar", new RectTransform { AnchorMin = new(0f, 0.5f), AnchorMax = new(1f, 0.5f), SizeDelta = new(-196f, 40f), AnchoredPosition = new(-78f, 0f) }),
                UIWayToWindow.on(
                    feedButton(RectTransform.At(Anchor.Right, -12f, 0f, 150f, 54f), "carrot"),
                    eResource.UIFeedItemWindow)),
            m_objStatus = Ui.group("Status", RectTransform.Fill(),
                m_textStatus = Ui.label("Text", RectTransform.Fill(20f, 6f, 196f, 36f), "", 22f, Theme.Ink, Anchor.Left),
                m_objTimer = Ui.group("Timer", RectTransform.Fill(20f, 36f, 196f, 6f),
                    m_textTimer = Ui.label("Text", RectTransform.Fill(), "", 24f, Theme.Warm, Anchor.Left, FontWeight.Black)),
                ok, skip),
            trained(RectTransform.Fill(20f, 4f, 196f, 4f), 22f, RectTransform.At(Anchor.Right, -12f, 0f, 170f, 54f)));
    }

    /// <summary>The same in one line, for small cards.</summary>
    internal SceneObject careLine(RectTransform rect)
    {
        var ok = Ui.button("Ok", RectTransform.At(Anchor.Right, -6f, 0f, 112f, 48f), StringHelper.get("common_ok"), onOk);
        var skip = Ui.button("Skip", RectTransform.At(Anchor.Right, -6f, 0f, 112f, 48f), StringHelper.get("label_speed_up"), OnClickSkip, eButtonLook.Magic);
        m_textCureButton = ok.text;
        m_objButtonState = [ok.Owner, skip.Owner];
        // Unlike in care, the bar has a fixed width of 228, and the feed button has neither an
        // icon nor a UIWayToWindow.
        return Ui.group("Care", rect,
            m_conditionObj = Ui.group("Condition", RectTransform.Fill(),
                m_conditionBar = Ui.conditionBar("Bar", RectTransform.At(Anchor.Left, 6f, 0f, 228f, 34f)),
                feedButton(RectTransform.At(Anchor.Right, -6f, 0f, 112f, 48f))),
            m_objStatus = Ui.group("Status", RectTransform.Fill(),
                m_textStatus = Ui.label("Text", RectTransform.Fill(8f, 4f, 124f, 30f), "", 18f, Theme.Ink, Anchor.Left),
                m_objTimer = Ui.group("Timer", RectTransform.Fill(8f, 30f, 124f, 4f),
                    m_textTimer = Ui.label("Text", RectTransform.Fill(), "", 21f, Theme.Warm, Anchor.Left, FontWeight.Black)),
                ok, skip),
            trained(RectTransform.Fill(8f, 4f, 124f, 4f), 18f, RectTransform.At(Anchor.Right, -6f, 0f, 112f, 48f)));
    }

    /// <summary>Who is sent to feed a horse is shown one that can eat.</summary>
    private Button feedButton(RectTransform rect, string? icon = null)
    {
        Button feed = UIMissionGoal.on(Ui.button("Feed", rect, StringHelper.get("button_feed"), onCondition, eButtonLook.Warm, icon), 0, eMission.Condition);
        // Evaluated when the goal asks, so it follows the horse that the card shows by then. A
        // card without a horse doesn't suit, nor does one whose horse has reached MAX_CONDITION.
        feed.GetComponent<UIMissionGoal>()!.m_suits = _ => horse is { condition: < Define.MAX_CONDITION };
        return feed;
    }

    /// <summary>Nothing is left to wait for: no clock stands beside it.</summary>
    private SceneObject trained(RectTransform text, float size, RectTransform button)
    {
        // Its button runs onOk like the one in Status, so finished training is passed on as the
        // horse's current event.
        m_completeObj = Ui.group("Trained", RectTransform.Fill(),
            Ui.paragraph("Text", text, StringHelper.get("horse_state_training_end"), size, Theme.Ink, Anchor.Left),
            Ui.button("Ok", button, StringHelper.get("common_ok"), onOk));
        // Starts hidden, so a card that isn't filled yet doesn't report a finished training.
        m_completeObj.SetActive(false);
        return m_completeObj;
    }
}
