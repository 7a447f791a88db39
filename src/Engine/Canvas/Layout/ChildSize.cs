namespace Engine.Canvas.Layout;

/// <summary>What a group does to the size of its children in one direction.</summary>
public enum ChildSize
{
    /// <summary>They keep the size of their rectangles.</summary>
    Own,

    /// <summary>They get the size that their content asks for.</summary>
    Preferred,

    /// <summary>They share all the room there is.</summary>
    Fill,
}
