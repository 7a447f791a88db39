/*
 * Turns the coats, silks, caps and tack colours of the anatomy into named sets of paint, where a
 * value is a colour in XYZ with a number in W, or four numbers for the face or leg marks. All
 * builds the looks through Coat, Silks and Colours; Default calls it again and applies the first
 * coat and first silks after the tack's own colours. Patterns and face marks are passed on as
 * positions, so the order of the name arrays is part of the data.
 */
using System.Numerics;
using System.Text.Json.Nodes;

namespace Fernhoof.Content.Models.Horse;

/// <summary>Coats, jockey colours and the tack's own colours as sets of paint.</summary>
public static class HorseLooks
{
    private static readonly string[] s_faceMarks = ["star", "stripe", "blaze", "snip"];
    private static readonly string[] s_silkPatterns = ["plain", "hoops", "sash", "quarters"];
    private static readonly string[] s_legs = ["foreL", "foreR", "hindL", "hindR"];

    public static bool IsLegMark(string region) => s_legs.Any(leg => region.EndsWith("_" + leg, StringComparison.Ordinal));

    /// <summary>Everything dressed in the first coat and the first silks.</summary>
    public static Vector4[] Default(HorseAnatomy anatomy)
    {
        var paint = new Vector4[Enum.GetValues<HorsePaint>().Length];
        Colours("", anatomy.Tack.Colours).ApplyTo(paint);
        var looks = All(anatomy);
        // First throws if the anatomy has no coat, and likewise for silks below, so a model needs
        // at least one of each.
        looks.First(look => look.Name.StartsWith("coat/", StringComparison.Ordinal)).ApplyTo(paint);
        looks.First(look => look.Name.StartsWith("silks/", StringComparison.Ordinal)).ApplyTo(paint);
        return paint;
    }

    /// <summary>"coat/NAME", "silks/NAME" and, to tell runners apart from afar, "cap/01" and so on.</summary>
    public static ModelLook[] All(HorseAnatomy anatomy) =>
    [
        .. anatomy.Coats.Select(coat => Coat(coat.Key, coat.Value, anatomy)),
        .. anatomy.Jockey.Silks.Select(Silks),
        .. anatomy.Jockey.Caps.Select((cap, i) => new ModelLook($"cap/{i + 1:D2}", [((int)HorsePaint.Cap, new Vector4(Hex.Colour(cap), 0))])),
    ];

    private static ModelLook Silks(Dictionary<string, string> silks)
    {
        var look = Colours("silks/" + silks["name"], silks);
        int pattern = Array.IndexOf(s_silkPatterns, silks["pattern"]);
        if (pattern < 0)
            throw new InvalidDataException($"{look.Name}: no pattern is called '{silks["pattern"]}'.");
        // The pattern travels in W of the silks colour, so "sash" gives 2. The silks must
        // therefore name a "silks" colour: without it place is -1 and the next line throws.
        int place = Array.FindIndex(look.Paints, paint => paint.Slot == (int)HorsePaint.Silks);
        look.Paints[place].Value.W = pattern;
        return look;
    }

    private static ModelLook Colours(string name, Dictionary<string, string> colours) => new(name,
    [
        .. colours.Where(colour => colour.Key is not ("name" or "pattern"))
            .Select(colour => ((int)Enum.Parse<HorsePaint>(colour.Key, ignoreCase: true), new Vector4(Hex.Colour(colour.Value), 0))),
    ]);

    private static ModelLook Coat(string name, JsonObject coat, HorseAnatomy anatomy)
    {
        var paints = new List<(int, Vector4)>();
        foreach (var (key, value) in coat)
        {
            // Keys that are no paint slot, such as "markings", are passed over. "pattern" does
            // parse as a slot, but its value is a word like "dapple" and not a colour, so it is
            // left out here and handled below.
            if (Enum.TryParse<HorsePaint>(key, ignoreCase: true, out var slot) && slot != HorsePaint.Pattern)
                paints.Add(((int)slot, new Vector4(Hex.Colour(value!.GetValue<string>()), 0)));
        }

        string pattern = coat["pattern"]?.GetValue<string>() ?? "";
        var patternColour = Hex.Colour(coat["patternColour"]?.GetValue<string>() ?? "#000000");
        paints.Add(((int)HorsePaint.Pattern, new Vector4(patternColour, pattern switch { "" => 0, "dapple" => 1, "pinto" => 2, _ => throw new InvalidDataException($"Coat '{name}': no pattern is called '{pattern}'.") })));

        var marks = coat["markings"]!.AsArray().Select(mark => mark!.GetValue<string>()).ToArray();
        Vector4 face = default, legs = default;
        foreach (string mark in marks)
        {
            if (!anatomy.Regions.TryGetValue(mark, out var region))
                throw new InvalidDataException($"Coat '{name}': no marking is called '{mark}'.");
            // Each leg has its own component, in the order of s_legs: a mark ending in "hindL"
            // sets legs.Z to the height of its region's plane, and legs without a mark stay 0.
            // Face marks are switches, so "blaze" sets face.Z to 1. A new face mark must also be
            // entered in s_faceMarks, or the index is -1 and throws.
            if (IsLegMark(mark))
                legs[Array.FindIndex(s_legs, leg => mark.EndsWith(leg, StringComparison.Ordinal))] = region.Plane!.Centre.Y;
            else
                face[Array.IndexOf(s_faceMarks, mark)] = 1;
        }

        paints.Add(((int)HorsePaint.FaceMarks, face));
        paints.Add(((int)HorsePaint.LegMarks, legs));
        return new ModelLook("coat/" + name, [.. paints]);
    }
}
