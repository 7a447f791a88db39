namespace Fernhoof.Content.Models.Horse;

/// <summary>Paint slots of the horse model, in the order of the shader's array.</summary>
public enum HorsePaint
{
    Base, Belly, Points, Muzzle, Hoof, White, InnerEar, Eye, Pattern, FaceMarks, LegMarks,
    Mane, Tail,
    Bridle, BridleTrim, Saddle, Steel, Cloth, Trim, Number, Wrap, WrapTrim,
    Silks, Sleeves, Cap, Breeches, Boots, Gloves, Skin, Goggles,
}
