/*
 * Builds small canvases and checks what controls do when a simulated pointer, wheel or keyboard
 * acts on them: the order of events, which of several overlapping objects is hit, scrolling and
 * text entry. A test shows its objects through the helpers of CanvasFixture, lets Host perform the
 * input, then reads a counter, the Diary or the control itself. InputState.Current is used
 * directly for what needs another button, a held key, a keyboard layout or copied text. The
 * scrolling tests share the list that ShowList makes.
 */
using Engine.Canvas;
using Engine.Canvas.Controls;
using Engine.Canvas.Events;
using Engine.Canvas.Graphics;
using Engine.Canvas.Layout;
using Engine.Input;
using Engine.Objects;

namespace Fernhoof.Tests.Engine.Canvas;

public class PointerTests : CanvasFixture
{
    /// <summary>
    /// Writes all six events into one list, because separate counters could not show the order of
    /// events that come through different interfaces.
    /// </summary>
    private sealed class Diary : Component, IPointerDown, IPointerUp, IPointerClick, IDraggable
    {
        public readonly List<string> Lines = [];

        public void OnPointerDown(PointerEvent pointer) => Lines.Add("down");
        public void OnPointerUp(PointerEvent pointer) => Lines.Add("up");
        public void OnPointerClick(PointerEvent pointer) => Lines.Add("click");
        public void OnDragBegin(PointerEvent pointer) => Lines.Add("begin");
        public void OnDrag(PointerEvent pointer) => Lines.Add("drag");
        public void OnDragEnd(PointerEvent pointer) => Lines.Add("end");
    }

    [Test]
    public void ReleaseComesBeforeTheEndOfADrag()
    {
        var diary = new Diary();
        Show(Area("Tile", RectTransform.At(Anchor.Center, 0f, 0f, 100f, 100f), diary));
        Host.Drag("Tile", 30f, 0f, 1);
        // The comparison is exact, so it also proves that a press which became a drag gives no
        // click.
        Assert.That(diary.Lines, Is.EqualTo(new[] { "down", "begin", "drag", "up", "end" }));

        // Emptied so that the next comparison sees the click alone, which must work as usual after
        // a finished drag.
        diary.Lines.Clear();
        Host.Click("Tile");
        Assert.That(diary.Lines, Is.EqualTo(new[] { "down", "up", "click" }));
    }

    [Test]
    public void OnlyTheTopmostTargetIsPressed()
    {
        int below = 0, above = 0;
        Show(Area("Below", RectTransform.At(Anchor.Center, 0f, 0f, 100f, 100f), new Button { Clicked = () => below++ }));
        var cover = Show(Area("Cover", RectTransform.Fill(), new Button { Clicked = () => above++ }));

        // A click by name is refused when something else lies over the target, and the message
        // names what is in the way. Neither counter moves here, which is why the next check
        // expects (0, 1) after the one click by position.
        Assert.That(() => Host.Click("Below"), Throws.InvalidOperationException.With.Message.Contains("Cover"));
        Host.ClickAt(Screen.Size / 2f);
        Assert.That((below, above), Is.EqualTo((0, 1)));

        // A group that does not stop the pointer lets it through to what lies behind, so the same
        // call now succeeds and Cover's count stays at 1.
        cover.Add(new CanvasGroup { StopsPointer = false });
        Host.Click("Below");
        Assert.That((below, above), Is.EqualTo((1, 1)));
    }

    [Test]
    public void TheSecondHalfOfADoubleClickPressesNothingElse()
    {
        int below = 0, above = 0;
        Show(Area("Below", RectTransform.Fill(), new Button { Clicked = () => below++ }));
        var cover = Show(Area("Cover", RectTransform.Fill()));
        // The button is added afterwards because its callback uses the variable cover, which has
        // no value until Show has returned.
        cover.Add(new Button
        {
            Clicked = () =>
            {
                above++;
                cover.SetActive(above < 2);
            },
        });

        // The first click leaves the cover active and the second one switches it off. The third
        // comes 0.2 later at the same place and would now meet Below, but is taken for a part of
        // the quick clicking and presses nothing. The fourth is 50 to the side and the fifth comes
        // after 0.5, so both count and below ends at 2.
        click(0f, 0f);
        click(0f, 0.2f);
        Assert.That((below, above), Is.EqualTo((0, 2)), "what is still there answers each click");
        click(0f, 0.2f);
        Assert.That(below, Is.Zero);
        click(50f, 0f);
        click(0f, 0.5f);
        Assert.That(below, Is.EqualTo(2));

        void click(float x, float wait)
        {
            Host.Run(wait);
            Host.ClickAt((Screen.Size / 2f) + new System.Numerics.Vector2(x, 0f));
        }
    }

    /// <summary>With it the whole scene would stay in memory for as long as the player uses only keys.</summary>
    [Test]
    public void WhatWasClickedLastIsForgottenOnceItIsGone()
    {
        // The object is made and clicked in a function of its own, so that no local variable of
        // the test still holds it when the collector runs.
        WeakReference clicked = clickAway();
        Host.Run(1f);
        GC.Collect();
        Assert.That(clicked.IsAlive, Is.False);

        WeakReference clickAway()
        {
            var label = new Label();
            // It is a button and an input field at once, so that one click leaves traces of both a
            // press and a focus to be forgotten.
            var name = Show(Area("Name", RectTransform.At(Anchor.Center, 0f, 0f, 100f, 100f), label, new Button(), new InputField { Label = label }));
            Host.Click("Name");
            name.Destroy();
            return new WeakReference(name);
        }
    }

    [Test]
    public void SecondaryButtonAndFrozenGroupsDoNotClick()
    {
        int clicks = 0;
        var button = Show(Area("Button", RectTransform.At(Anchor.Center, 0f, 0f, 100f, 100f), new Button { Clicked = () => clicks++ }));
        InputState.Current.Click(Screen.Size / 2f, PointerButton.Secondary);
        Host.Run(0.1f);
        Assert.That(clicks, Is.Zero);

        // The group sits on the root and not on the button, so the test also shows that freezing
        // reaches the objects below it.
        Root.Add(new CanvasGroup { Interactable = false });
        Host.Click(button);
        Assert.That(clicks, Is.Zero);
    }

    [Test]
    public void CanvasesInFrontAreMetFirstAndSwitchedOffOnesNot()
    {
        Show(Area("Back", RectTransform.Fill()));
        var front = new CanvasRoot { Order = 5 };
        Host.World.Add(new SceneObject("Front", new RectTransform())
        {
            Components = [front],
            Children = [Area("Veil", RectTransform.Fill())],
        });
        Assert.That(Host.World.Canvases.Pointer.FindTarget(Screen.Size / 2f)!.Name, Is.EqualTo("Veil"));
        // Only the canvas component is switched off. Veil stays active in the scene and still must
        // not be found.
        front.Enabled = false;
        Assert.That(Host.World.Canvases.Pointer.FindTarget(Screen.Size / 2f)!.Name, Is.EqualTo("Back"));
    }

    [Test]
    public void DraggingAListScrollsItAndClicksNothing()
    {
        int clicks = 0;
        var scroll = ShowList(20, () => clicks++);
        Assert.That(scroll.VerticalPosition, Is.EqualTo(1f));

        // Position 1 is the top and 0 the end. Twenty rows of 60 in a view of 300 leave about 900
        // hidden, so a pull of 120 moves the position by about 0.13 and takes Row0, 60 high, out
        // of view.
        Host.Drag("Row1", 0f, 120f);
        Assert.That(clicks, Is.Zero);
        Assert.That(scroll.VerticalPosition, Is.LessThan(0.95f));
        Assert.That(Host.CanTouch("Row0"), Is.False, "it is scrolled out of the viewport");
        // Gives any movement left over from the drag time to end before the position is set by
        // hand.
        Host.Run(3f);

        scroll.VerticalPosition = 0f;
        Host.Click("Row19");
        Assert.That(clicks, Is.EqualTo(1));
    }

    [Test]
    public void AListPulledBeyondItsEndSpringsBackWhileTheGameStandsStill()
    {
        var scroll = ShowList(20, null);
        // With the scale at 0 the time of the game stands still, so the spring has to run on
        // unscaled time.
        Host.World.Time.Scale = 0f;
        // The list is at its top already, so pulling it down moves the content's upper edge below
        // that of the view.
        Host.Drag("Row1", 0f, -150f);
        Assert.That(scroll.Content.LocalPosition.Y, Is.LessThan(scroll.View.Rect.Top - 5f));
        Host.Run(2f);
        Assert.That(scroll.Content.LocalPosition.Y, Is.EqualTo(scroll.View.Rect.Top).Within(0.01f));

        Host.Scroll("Row1", -3f);
        Assert.That(scroll.VerticalPosition, Is.InRange(0.5f, 0.9f));
        // Unlike a drag, the wheel stops exactly at the end, however far it is turned.
        Host.Scroll("List", -100f);
        Assert.That(scroll.VerticalPosition, Is.Zero);
    }

    [Test]
    public void ShowBringsARowIntoView()
    {
        var scroll = ShowList(20, null);
        var last = scroll.Content.Owner.Children[^1];
        scroll.Show(last.Rect());
        Assert.That(Host.CanTouch("Row19"), Is.True);
        // Asking again for a row that is already in view must leave the list at its end.
        scroll.Show(last.Rect());
        Assert.That(scroll.VerticalPosition, Is.Zero.Within(1e-4f));
    }

    [Test]
    public void TypingEditsWholeCharacters()
    {
        var label = new Label { Align = Anchor.Left };
        var field = new InputField { Label = label, MaxLength = 5 };
        Show(new SceneObject("Name", RectTransform.At(Anchor.Center, 0f, 0f, 300f, 50f))
        {
            Components = [new Image(), field],
            Children = [new("Text", RectTransform.Fill()) { Components = [label] }],
        });
        // The field has not been clicked yet, so this text goes nowhere.
        Host.Type("lost");
        Host.Click("Name");
        Host.Type("별이🐎");
        Host.Type("<b>");
        // The limit of 5 counts whole characters: the horse is one, though it takes two chars in a
        // string. The '<' is stored as '‹', and the '>' would be the sixth and is dropped.
        Assert.That(field.Text, Is.EqualTo("별이🐎‹b"));

        // From the end, two steps left put the caret between the horse and '‹'. Backspace then has
        // to remove both halves of the horse.
        Host.Key(Key.Left);
        Host.Key(Key.Left);
        Host.Key(Key.Backspace);
        Assert.That(field.Text, Is.EqualTo("별이‹b"));
        Host.ClickAt(new(5f, 5f));
        Host.Type("x");
        Assert.That(field.Text, Is.EqualTo("별이‹b"));

        // As on a French keyboard, where A lies in the place of Q.
        InputState.Current.Layout = static key => key == Key.Q ? 'A' : null;
        Host.Click("Name");
        // The layout turns Q into A, so this selects everything and the next letter typed replaces
        // it.
        command(Key.Q);
        Host.Type("Bo");
        Host.Type("b");
        Assert.That(field.Text, Is.EqualTo("Bob"), "the first letter replaces all that was there");
        field.SelectAll();
        // Left drops the selection and steps back from the end of "Bob", so Backspace removes the
        // 'o' and leaves the caret behind 'B'.
        Host.Key(Key.Left);
        Host.Key(Key.Backspace);
        Assert.That(field.Text, Is.EqualTo("Bb"));

        // Pasted behind the 'B' without its line break, which gives exactly the 5 characters
        // allowed. The layout answers null for V, and the key then counts as its own letter.
        InputState.Current.CopiedText = static () => "ar\na";
        command(Key.V);
        Assert.That(field.Text, Is.EqualTo("Barab"));

        void command(Key letter)
        {
            InputState.Current.Press(Key.Control);
            Host.Key(letter);
            InputState.Current.Release(Key.Control);
        }
    }

    /// <summary>
    /// Shows a list 300 high with rows named Row0, Row1 and so on, each a button 60 high. The
    /// layout replaces the rows' width of 10, and the fitter gives the content its height, which
    /// starts at 0.
    /// </summary>
    private ScrollRect ShowList(int rows, Action? clicked)
    {
        var content = new SceneObject("Content", RectTransform.TopBar(0f))
        {
            Components = [new VerticalLayout { ChildWidth = ChildSize.Fill }, new ContentFitter { Height = true }],
            Children = [.. Enumerable.Range(0, rows).Select(i => Area($"Row{i}", new RectTransform { SizeDelta = new(10f, 60f) }, new Button { Clicked = clicked }))],
        };
        var scroll = new ScrollRect { Content = content.Rect() };
        Show(new SceneObject("List", RectTransform.At(Anchor.Center, 0f, 0f, 300f, 300f))
        {
            Components = [new Image(), new RectMask(), scroll],
            Children = [content],
        });
        // Layout needs a frame before the content has its size and the rows their places. Without
        // it a caller would scroll an empty list.
        Host.Frame();
        return scroll;
    }
}
