namespace Fernhoof.Races;

/// <summary>A race course: what makes it look like its country. Things are named after their models.</summary>
public class StadiumRow : TableRow
{
    public int nameId { get; private set; }

    /// <summary>Number of the race scene.</summary>
    public int scened { get; private set; }

    public Color lawn { get; private set; }
    public Color path { get; private set; }
    public Color rail { get; private set; }
    public Color roof { get; private set; }

    /// <summary>Three colours for flags, boards and the shirts of the crowd.</summary>
    public Color[] colors { get; private set; } = [];

    /// <summary>Colour of the far haze, and of the sunlight.</summary>
    public Color air { get; private set; }
    public Color sun { get; private set; }

    /// <summary>Degrees above the ground.</summary>
    public float sunHeight { get; private set; }

    public string stand { get; private set; } = "";

    /// <summary>Stands along the home straight.</summary>
    public int standCount { get; private set; }

    /// <summary>Rings of land that close the view, one behind the other.</summary>
    public List<string> ranges { get; private set; } = [];

    /// <summary>Seen from afar: beyond the home straight, beyond the back straight, behind it, behind the stands.</summary>
    public List<string> landmarks { get; private set; } = [];

    /// <summary>Around the oval.</summary>
    public List<string> woods { get; private set; } = [];

    /// <summary>Single ones in the infield.</summary>
    public List<string> meadow { get; private set; } = [];

    /// <summary>Runs along the outer side of the straights.</summary>
    public string edge { get; private set; } = "";

    /// <summary>Behind it, close enough to rush past.</summary>
    public List<string> wayside { get; private set; } = [];

    /// <summary>Two colours for what blooms along the inner rail.</summary>
    public Color[] petals { get; private set; } = [];

    /// <summary>Grows along the inner rail, piece by piece.</summary>
    public List<string> border { get; private set; } = [];

    /// <summary>Groups on the grass behind it, one after the other.</summary>
    public List<string> infield { get; private set; } = [];

    /// <summary>Fills the middle of the infield: a lake, a field of plants, a herd.</summary>
    public string middle { get; private set; } = "";

    /// <summary>All that stands on this course.</summary>
    public IEnumerable<string> models => [stand, edge, .. ranges, .. landmarks, .. woods, .. meadow, .. wayside, .. border, .. infield, middle];

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        nameId = toInt(cells, ref column);
        scened = toInt(cells, ref column);
        lawn = toColor(cells, ref column);
        path = toColor(cells, ref column);
        rail = toColor(cells, ref column);
        roof = toColor(cells, ref column);
        colors = [toColor(cells, ref column), toColor(cells, ref column), toColor(cells, ref column)];
        air = toColor(cells, ref column);
        sun = toColor(cells, ref column);
        sunHeight = toFloat(cells, ref column);
        stand = toString(cells, ref column);
        standCount = toInt(cells, ref column);
        ranges = toList<string>(cells, ',', ref column) ?? [];
        landmarks = toList<string>(cells, ',', ref column) ?? [];
        woods = toList<string>(cells, ',', ref column) ?? [];
        meadow = toList<string>(cells, ',', ref column) ?? [];
        edge = toString(cells, ref column);
        wayside = toList<string>(cells, ',', ref column) ?? [];
        petals = [toColor(cells, ref column), toColor(cells, ref column)];
        border = toList<string>(cells, ',', ref column) ?? [];
        infield = toList<string>(cells, ',', ref column) ?? [];
        middle = toString(cells, ref column);
    }
}

public class StadiumTable : Table<StadiumRow>;
