/*
 * Builds three wide backdrops, a city, mountains and mesas, out of a few large, simple shapes.
 * Each method stands alone and lines its shapes up along z at negative x. Sizes come from short
 * tables or from remainders of the index, so a backdrop looks the same each time.
 */
using System.Numerics;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>What closes the view behind a race course. Everything is some 80 m wide and faces x.</summary>
public static class Horizon
{
    /// <summary>Towers in pale colours, with a band for every few floors.</summary>
    public static void City(Sculptor s)
    {
        string[] walls = ["#cfd8dd", "#e2d8c8", "#b9c8d4", "#d9c3b0", "#c5cfc4"];
        for (int i = 0; i < 9; i++)
        {
            // The remainders mix the sizes without chance: widths go from 7 to 11.8, and the nine
            // heights all differ, from 16 to 49.6.
            float width = 7 + (i * 5 % 4 * 1.6f), height = 16 + (i * 7 % 9 * 4.2f);
            var foot = new Vector3(-6 - (i * 3 % 3 * 9), 0, -38 + i * 9.4f);
            s.Block(foot + new Vector3(0, height / 2, 0), new(width, height, width), walls[i % walls.Length]);
            // Bands are left out at levels other than 0. They stand out 0.125 from the wall and
            // stop short of the roof.
            for (float floor = 3; floor < height - 1.5f && s.Level == 0; floor += 3.2f)
                s.Block(foot + new Vector3(0, floor, 0), new(width + 0.25f, 1.3f, width + 0.25f), "#7f9bb0", 0);
            if (i % 3 == 0)
                s.Rod(foot + new Vector3(0, height, 0), foot + new Vector3(0, height + 7, 0), 0.25f, "#8f979c", sides: 4);
        }
    }

    /// <summary>Three peaks with snow on them.</summary>
    public static void Mountains(Sculptor s)
    {
        foreach (var (x, z, height, foot) in new[] { (-16f, -34f, 38f, 30f), (-24f, 4f, 54f, 38f), (-14f, 38f, 33f, 27f) })
        {
            // Rock and snow share the height and radius of their joint; for the middle peak these
            // are 35.64 and 12.92. The foot is sunk to -1.
            s.Rod(new(x, -1, z), new(x, height * 0.66f, z), foot, "#7f93a0", foot * 0.34f, sides: 9);
            s.Rod(new(x, height * 0.66f, z), new(x, height, z), foot * 0.34f, "#f2f6f9", 0.6f, sides: 9);
        }
    }

    /// <summary>Flat-topped rocks in layers of red.</summary>
    public static void Mesas(Sculptor s)
    {
        foreach (var (x, z, height, foot) in new[] { (-14f, -28f, 20f, 17f), (-20f, 12f, 27f, 21f), (-12f, 42f, 14f, 11f) })
        {
            // Each layer starts with the radius that the one below ends with.
            s.Rod(new(x, -1, z), new(x, height * 0.4f, z), foot * 1.35f, "#c98f62", foot, sides: 11);
            s.Rod(new(x, height * 0.4f, z), new(x, height * 0.72f, z), foot, "#b5714c", foot * 0.94f, sides: 11);
            s.Rod(new(x, height * 0.72f, z), new(x, height, z), foot * 0.94f, "#d69c6c", foot * 0.86f, sides: 11);
        }
    }
}
