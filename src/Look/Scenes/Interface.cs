/*
 * Puts together sample screens from the Ui building blocks, with fixed contents and buttons that
 * do nothing, to judge layout and text. A scene returns one or more canvases; the message scene
 * reuses the shop as its background and lays a second canvas over it. Goods makes the cards of the
 * shop, and List with Row makes the horse lists, whose values are computed from the row number.
 * The contents cover short and very long names, small and large prices, and lists of 3 and 40
 * rows.
 */
using Engine.Canvas;
using Engine.Canvas.Graphics;
using Engine.Maths;
using Engine.Scenes;
using Fernhoof.Base;
using Fernhoof.Widgets;

namespace Fernhoof.Look.Scenes;

/// <summary>The interface's parts as screens use them, for a look at every size of window.</summary>
public static class Interface
{
    /// <summary>
    /// Prices are ready-made text, so the thousands separators are part of the data. An empty Flag
    /// means the card gets no flag. The fifth entry has a long name and an eight-digit price to
    /// strain the card's layout.
    /// </summary>
    private static readonly (string Icon, string Name, string Effect, string Currency, string Price, Color Color, string Flag)[] s_goods =
    [
        ("horseshoe", "Lucky Shoes", "+5 Speed", "Gold", "250", Theme.Calm, "NEW"),
        ("carrot", "Crunchy Carrot", "+20 Energy", "Gold", "40", Theme.Go, ""),
        ("apple", "Honey Apple", "+1 Friendship", "Gold", "65", Theme.Warm, ""),
        ("tonic", "Sprint Tonic", "x2 Dash", "Cash", "12", Theme.Magic, "-30%"),
        ("cup", "The Golden Cup of the Seven Valleys", "Stable decor", "Gold", "12,345,678", Color.Hex(0xF0689F), ""),
        ("ribbon", "Winner Ribbon", "+10 Style", "Cash", "18", Color.Hex(0x2FB9AC), ""),
    ];

    [SceneSource("look/shop")]
    public static IEnumerable<SceneObject> Shop()
    {
        // The grid takes its cards from a lazy query, one for each entry of s_goods, so a new
        // entry there is enough to add a card.
        var screen = Ui.screen("Shop", "HORSE SHOP", static () => { },
            Ui.grid("Goods", RectTransform.Fill(40f, 8f, 40f, 0f), 372f, 272f, 22f, s_goods.Select(static goods => Goods(goods))));
        // The currencies go into the bar that Ui.screen builds, so this relies on a child with the
        // name "TopBar"; if it were renamed there, the scene would fail here.
        var currencies = screen.Find("TopBar")!;
        // Gold gets an action and Gems below gets null, so both forms of the currency display can
        // be compared.
        Ui.currency("Gold", RectTransform.At(Anchor.Right, -220f, 0f, 180f, 40f), "Gold", "12,450", static () => { }, out _).Owner.SetParent(currencies, keepWorld: false);
        Ui.currency("Gems", RectTransform.At(Anchor.Right, -24f, 0f, 160f, 40f), "Cash", "86", null, out _).Owner.SetParent(currencies, keepWorld: false);
        yield return Ui.canvas("MainCanvas", 0, screen);
    }

    [SceneSource("look/list-3")]
    public static IEnumerable<SceneObject> ShortList() => [Ui.canvas("MainCanvas", 0, List(3))];

    /// <summary>
    /// Forty is also the divisor of the bar in Row, so the last row here has a completely filled
    /// bar.
    /// </summary>
    [SceneSource("look/list-40")]
    public static IEnumerable<SceneObject> LongList() => [Ui.canvas("MainCanvas", 0, List(40))];

    [SceneSource("look/message")]
    public static IEnumerable<SceneObject> Message()
    {
        // Shop is an iterator that yields a single canvas; the array runs it once, and the first
        // element is the whole shop.
        var shop = Shop().ToArray();
        yield return shop[0];
        var box = Ui.window("Message", 620f, 360f, "Sell Clover?", static () => { },
            Ui.paragraph("Body", RectTransform.Fill(48f, 64f, 48f, 116f), "She brings <color=#C8641A>1,250 gold</color> and moves to a kind family by the sea. She will not come back, but she will write.", 24f, align: Anchor.Center),
            Ui.button("Cancel", RectTransform.At(Anchor.Bottom, -140f, 32f, 240f, 68f), "Keep her", null, eButtonLook.Quiet),
            Ui.button("Ok", RectTransform.At(Anchor.Bottom, 140f, 32f, 240f, 68f), "Sell", null, eButtonLook.Bad));
        // Starts the opening animation by hand, as no window helper opens this box.
        Ui.openAndClose(box, null, null).Play("Open");
        // Canvas number 10 against the shop's 0 puts the message in front.
        yield return Ui.canvas("MsgBoxCanvas", 10, box);
    }

    /// <summary>All icons whose names begin with a word of the state: <c>--state icon_feed,npc</c>.</summary>
    [SceneSource("look/icons")]
    public static IEnumerable<SceneObject> Icons() =>
    [
        Ui.canvas("MainCanvas", 0, Ui.box("Ground", RectTransform.Fill(), Theme.Sky with { Rays = 0f },
            Ui.grid("Icons", RectTransform.Fill(), 100f, 112f, 4f, Sprites.Names
                .Where(static name => LookOptions.Current.State.Split(',').Any(start => name.StartsWith(start, StringComparison.Ordinal)))
                .Select(static name => Ui.group(name, new RectTransform(),
                    Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, 0f, 92f, 92f), name),
                    Ui.label("Name", RectTransform.BottomBar(18f), name, 13f)))))),
    ];

    /// <summary>
    /// Makes one card of the shop. Three stars of five are the same on all cards; the rest comes
    /// from the entry.
    /// </summary>
    private static SceneObject Goods((string Icon, string Name, string Effect, string Currency, string Price, Color Color, string Flag) goods)
    {
        var card = Ui.card(goods.Name, new RectTransform(),
            Ui.box("Well", RectTransform.TopBar(138f, 12f, 12f, 12f), Theme.well(goods.Color)),
            Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, -22f, 118f, 118f), goods.Icon),
            Ui.label("Name", RectTransform.TopBar(30f, 20f, 20f, 160f), goods.Name, 23f, Theme.Ink, Anchor.Left, Engine.Canvas.Text.FontWeight.Black),
            Ui.label("Effect", RectTransform.At(Anchor.TopLeft, 20f, -192f, 170f, 24f), goods.Effect, 16f, Theme.InkSoft, Anchor.Left),
            Ui.stars("Stars", RectTransform.At(Anchor.BottomLeft, 20f, 24f, 130f, 20f), 3, 5),
            Ui.priceButton("Buy", RectTransform.At(Anchor.BottomRight, -14f, 14f, 160f, 58f), goods.Currency, goods.Price, null));
        // Added after the card is built because it is optional, and as a later child than the icon
        // and the well. keepWorld: false keeps the offset of 6 relative to the card's corner.
        if (goods.Flag.Length > 0)
            Ui.flag("Flag", RectTransform.At(Anchor.TopLeft, 6f, 6f, 76f, 36f), goods.Flag, out _).Owner.SetParent(card, keepWorld: false);
        return card;
    }

    /// <summary>
    /// Rows are numbered from 1, so List(3) gives Row1 to Row3. The ground is inset within the
    /// window and the list again within the ground.
    /// </summary>
    private static SceneObject List(int rows) => Ui.window("Horses", 760f, 600f, "My horses", static () => { },
        Ui.box("Ground", RectTransform.Fill(28f, 56f, 28f, 28f), Theme.Hollow,
            Ui.list("List", RectTransform.Fill(6f, 6f, 2f, 6f), 10f, Enumerable.Range(1, rows).Select(static i => Row(i)))));

    /// <summary>
    /// The row's number drives its name, grade, bar and value, so neighbours differ and a row can
    /// be recognised while scrolling.
    /// </summary>
    private static SceneObject Row(int number)
    {
        // The remainder runs through the grade values 0 to 6 and starts over: row 6 has 6, row 7
        // has 0, row 8 has 1.
        var row = Ui.box($"Row{number}", RectTransform.TopBar(104f), Theme.Row,
            Ui.slot("Portrait", RectTransform.At(Anchor.Left, 14f, 0f, 78f, 78f), "horseshoe", Theme.grade((eHorseGrade)(number % 7)), out _),
            Ui.label("Name", RectTransform.TopBar(30f, 108f, 190f, 14f), $"Clover the {number}th of Fernhoof", 22f, Theme.Ink, Anchor.Left),
            Ui.stat("Speed", RectTransform.At(Anchor.BottomLeft, 108f, 14f, 380f, 32f), "Stat_Speed", "Speed", Theme.Speed, out var bar, out var value),
            Ui.button("Choose", RectTransform.At(Anchor.Right, -16f, 0f, 140f, 56f), "Choose", null));
        // Row 3 fills 0.075 of the bar and row 40 all of it; a list longer than 40 would go beyond
        // 1.
        bar.FillAmount = number / 40f;
        // Independent of the bar: row 3 reads 21 and row 40 reads 280.
        value.Text = $"{number * 7}";
        return row;
    }
}
