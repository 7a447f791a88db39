/*
 * Builds the face of a card: the icon, a plain count, a level with a gauge of copies, an upgrade
 * arrow and a flag for new items. Count and level are two groups laid over each other, and
 * initialize shows the one that suits the item. The result is the component, with the coloured box
 * as its owner, so callers place the face through Owner.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Items;

public partial class UICardData
{
    /// <summary>
    /// UICard gives the back the same size, so both sides match when the card turns.
    /// </summary>
    internal const float Wide = 200f;
    internal const float High = 272f;

    /// <summary>A face of the full size of a card; lists show it smaller by its scale.</summary>
    internal static UICardData build(string name)
    {
        var face = new UICardData();
        face.m_imgIcon = Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, -34f, 136f, 136f), null);
        face.m_justCount.root = Ui.group("Count", RectTransform.BottomBar(44f, 14f, 14f, 12f),
            face.m_justCount.value = Ui.bold("Value", RectTransform.Fill(), "", 32f));
        Box star = Ui.box("Level", RectTransform.At(Anchor.TopLeft, 12f, -12f, 40f, 40f), Theme.Dot with { Top = Color.Hex(0x4655D8), Bottom = Color.Hex(0x3540B4) },
            face.m_gradeCount.level = Ui.bold("Value", RectTransform.Fill(2f, 1f, 2f, 3f), "", 22f));
        face.m_gradeCount.gauge = Ui.valueGauge("Copies", RectTransform.BottomBar(32f, 16f, 16f, 16f), Theme.Go, UIGauge.eValueDisplay.CurrentMax);
        SceneObject arrow = Ui.centred(Ui.icon("Upgrade", RectTransform.At(Anchor.BottomRight, -8f, 104f, 44f, 44f), "icon_race_good"));
        face.m_gradeCount.root = Ui.group("Grade", RectTransform.Fill(), star, face.m_gradeCount.gauge, arrow);
        // The keys are the names of eUpgradeMotion, which checkUpgradeMotion plays. Available
        // repeats: the arrow swells to 1.22 by 0.3, shrinks back by 0.7, and rests until the clip
        // ends at 1.
        face.m_upgradeAnimator = new StateAnimator
        {
            States =
            {
                [nameof(eUpgradeMotion.Unavailable)] = new Clip(0f).Active(arrow, false),
                [nameof(eUpgradeMotion.Available)] = new Clip(1f) { Loops = true }.Active(arrow, true)
                    .Scale(arrow, 1f, 1.22f, Ease.Out, 0f, 0.3f).Track(value => arrow.Transform.LocalScale = new(value), 1.22f, 1f, Ease.In, 0.3f, 0.7f),
            },
        };
        face.m_new = Ui.flag("New", RectTransform.At(Anchor.TopRight, 16f, 12f, 92f, 42f), StringHelper.get("label_new"), out _).Owner;
        // Starts hidden; setNew brings it up after a delay.
        face.m_new.SetActive(false);
        // Theme.Off is only the first colour, which initialize replaces with that of the item's
        // grade.
        face.m_imgBg = Ui.box(name, new RectTransform { SizeDelta = new(Wide, High) }, Theme.cardFace(Theme.Off), face.m_imgIcon, face.m_justCount.root, face.m_gradeCount.root, face.m_new);
        face.m_imgBg.Owner.Add(face.m_upgradeAnimator);
        return face.m_imgBg.Owner.Add(face);
    }
}
