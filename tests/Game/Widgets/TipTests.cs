/*
 * Checks the balloon that explains a control under the resting pointer, and the Enter key in
 * windows. The tests place buttons in the main safe area of the fixture's interface, move the
 * pointer or press keys, and let the host run, because tips and windows both need time to appear.
 * The single UITips in the world serves all buttons, so what one tip leaves behind could show in
 * the next.
 */
using System.Numerics;
using Engine.Canvas;
using Engine.Canvas.Graphics;
using Engine.Input;
using Engine.Objects;
using Engine.Resources;
using Fernhoof.Base;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class TipTests : InterfaceFixture
{
    /// <summary>Whoever rests the pointer on a sign is told what it means, and is left alone once he uses it.</summary>
    [Test]
    public void aRestingPointerIsToldWhatLiesUnderIt()
    {
        int clicks = 0;
        var button = Fernhoof.Widgets.Ui.iconButton("Sign", new RectTransform { SizeDelta = new(80f) }, "mark_close", () => clicks++);
        button.Owner.SetParent(Ui.mainSafeArea, keepWorld: false);
        Host.Run(0.1f);
        UITips tips = Host.World.FindComponent<UITips>()!;

        InputState.Current.MoveTo(TouchFinder.PointOn(button.Owner));
        // The balloon comes after between 0.2 and 0.7 s of rest; the two checks stand on either
        // side of that delay.
        Host.Run(0.2f);
        Assert.That(tips.isShown, Is.False, "only passing by");
        Host.Run(0.5f);
        Assert.That(tips.text, Is.EqualTo(StringHelper.get("hint_close")));

        Host.Click(button.Owner);
        // The pointer still rests on the button, far longer than the delay, yet the click keeps
        // the tip away.
        Host.Run(1f);
        Assert.That((clicks, tips.isShown), Is.EqualTo((1, false)));

        InputState.Current.MoveTo(new(5f, 5f));
        Host.Run(0.5f);
        Assert.That(tips.isShown, Is.False);
    }

    /// <summary>The balloon is as high as its own text needs, whatever it said before.</summary>
    [Test]
    public void aTipAfterAShorterOneKeepsItsShape()
    {
        var first = part("No", -200f);
        var second = part("The next race to bet on", 200f);
        Host.Run(0.1f);
        UITips tips = Host.World.FindComponent<UITips>()!;
        Box balloon = tips.Owner.Find("Tip")!.GetComponent<Box>()!;

        InputState.Current.MoveTo(TouchFinder.PointOn(first));
        Host.Run(1f);
        float height = balloon.Rect().Height;
        InputState.Current.MoveTo(TouchFinder.PointOn(second));
        Host.Run(1f);
        Assert.That(tips.text, Is.EqualTo("The next race to bet on"));
        // Both texts fit on one line, so the height must be the same. A balloon that kept the
        // width of "No" would break the longer text and grow taller.
        Assert.That(balloon.Rect().Height, Is.EqualTo(height).Within(0.1f));

        SceneObject part(string text, float x)
        {
            var button = Fernhoof.Widgets.Ui.iconButton(text, new RectTransform { SizeDelta = new(80f), AnchoredPosition = new(x, 0f) }, "mark_close", static () => { });
            // Replaces the hint that comes with the icon, so that the length of the text is known.
            button.Owner.GetComponent<UITip>()!.m_text = () => text;
            button.Owner.SetParent(Ui.mainSafeArea, keepWorld: false);
            return button.Owner;
        }
    }

    /// <summary>In a column of buttons, the one below can still be seen and pressed.</summary>
    [Test]
    public void aTipLeavesTheNextButtonFree()
    {
        SceneObject[] column = [.. Enumerable.Range(0, 2).Select(row =>
        {
            // The buttons are 66 high and 78 apart, which leaves a gap of only 12: a balloon below
            // the first would cover the second.
            var button = Fernhoof.Widgets.Ui.iconButton($"Row{row}", RectTransform.At(Anchor.TopRight, -24f, -92f - (row * 78f), 66f, 66f), "mark_close", static () => { });
            button.Owner.SetParent(Ui.mainSafeArea, keepWorld: false);
            return button.Owner;
        })];
        Host.Run(0.1f);
        InputState.Current.MoveTo(TouchFinder.PointOn(column[0]));
        Host.Run(1f);

        UITips tips = Host.World.FindComponent<UITips>()!;
        RectTransform balloon = tips.Owner.Find("Tip")!.Rect();
        // The balloon's Rect is in its own coordinates, so the button's position is brought into
        // them before the comparison.
        Vector3 next = balloon.InverseTransformPoint(column[1].Transform.Position);
        Assert.That((tips.isShown, balloon.Rect.Contains(new(next.X, next.Y))), Is.EqualTo((true, false)));
        // Beyond half the width on the positive side: the balloon stands to the left of its
        // button, as the column is close to the right edge.
        Assert.That(balloon.InverseTransformPoint(column[0].Transform.Position).X, Is.GreaterThan(balloon.Width / 2f), "beside its button");
    }

    /// <summary>A button without a word on it has one under the pointer.</summary>
    [Test]
    public void everyIconButtonSaysWhatItDoes()
    {
        var silent = new List<string>();
        foreach (string path in Templates.Paths.Where(static path => !path.StartsWith("Test/", StringComparison.Ordinal)).Order())
        {
            // Looks at face buttons and at tabs with an icon but no text. One is silent if it has
            // neither a tip with words nor any label beneath it, even an inactive one.
            silent.AddRange(Templates.Build(path)!.Tree()
                // Only people who work on the game see that one.
                .Where(static part => part.Name != "Cheat")
                .Where(static part => (part.GetComponent<FaceButton>() is not null || part.GetComponent<UITabItem>() is { m_text: null, m_item: not null }) && part.GetComponent<UITip>() is not { text.Length: > 0 })
                .Where(static part => !part.GetComponentsInChildren<Label>(includeInactive: true).Any())
                .Select(part => $"{path}: {part.Path}"));
        }

        Assert.That(silent, Is.Empty, string.Join('\n', silent));
    }

    /// <summary>The Enter key presses OK of the box on top, and only of that one.</summary>
    [Test]
    public void enterPressesOk()
    {
        List<string> answers = [];
        Ui.openOkCancelMsgBox("", "first", eResource.UIMsgBoxCommon, () => answers.Add("first"), null);
        Ui.openOkCancelMsgBox("", "second", eResource.UIMsgBoxCommon, () => answers.Add("second"), null);
        // The pauses let a box finish opening or closing, so that each Enter meets a settled box
        // on top.
        Host.Run(0.6f);
        Host.Key(Key.Enter);
        Host.Run(0.6f);
        Assert.That(answers, Is.EqualTo(new[] { "second" }));

        Host.Key(Key.Enter);
        Host.Run(0.6f);
        Assert.That(answers, Is.EqualTo(new[] { "second", "first" }));
    }

    /// <summary>The key is down in every second frame: one of both hits the window's last.</summary>
    [Test]
    public void enterPressesNothingInAWindowThatCloses([Values(0f, 0.01f)] float later)
    {
        var window = Ui.openWindow<SampleWindow>(new UIWindowData { name = "Window", resPath = SampleWindow.Path })!;
        Host.Run(0.6f);
        // Closing takes some frames, in which the window is still alive and could be pressed.
        window.onClose();
        Host.Run(later);
        // Presses until the window is gone, so its last frame is covered too. The delay of 0 or
        // 0.01 s is there to shift which frames have the key down.
        while (window.IsAlive())
            Host.Key(Key.Enter);

        Assert.That(window.Clicks, Is.Zero);
    }
}
