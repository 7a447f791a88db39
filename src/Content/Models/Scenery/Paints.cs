/*
 * Names colours as constant strings of a hash sign and six hex digits, which the scenery models
 * take in by a static using and hand to the Sculptor. A change here reaches the models that paint
 * by that name, but not the shades they write out as literals.
 */
namespace Fernhoof.Content.Models.Scenery;

/// <summary>The few strong colours that all surroundings share.</summary>
public static class Paints
{
    /// <summary>
    /// RailPaint below is one less in each channel, #f7f3e9: the eye sees the same white, yet the
    /// strings differ, so rails can be told from other white things by colour. Equal values would
    /// end that.
    /// </summary>
    public const string White = "#f8f4ea";
    public const string Cream = "#f2dfba";
    public const string Timber = "#a8703f";
    public const string DarkTimber = "#744a30";
    public const string Plank = "#c08a55";
    public const string Stone = "#b7b1a6";
    public const string DarkStone = "#8f8a84";
    public const string RedRoof = "#cf5a43";
    public const string BlueRoof = "#4b7fae";
    public const string GreenRoof = "#4f9a72";
    public const string Slate = "#596579";
    public const string Red = "#d6404a";
    public const string Yellow = "#f3c13c";
    public const string Blue = "#3f7fc9";
    public const string Green = "#3f9a5f";
    public const string Pink = "#f19ab4";
    public const string Steel = "#c3cad4";
    public const string Iron = "#555b68";
    public const string Straw = "#e7c35e";
    public const string DarkStraw = "#c99b3e";
    public const string Dark = "#3a2c2a";
    public const string Glass = "#a9d8ec";
    public const string Leaf = "#68a84c";
    public const string LightLeaf = "#a6d463";
    public const string DarkLeaf = "#4f9050";
    public const string Bark = "#8b6244";
    public const string Sand = "#e3cf9f";
    public const string Soil = "#96704c";

    // A race course takes these, and the red, yellow, blue and red roof above, in the colours of its country.
    public const string RailPaint = "#f7f3e9";
    public const string Petal = "#e8607a";
    public const string OtherPetal = "#f6a6c0";
    public const string Lawn = "#86ad5e";
    public const string Trail = "#d9c49a";
}
