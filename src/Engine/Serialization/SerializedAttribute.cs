namespace Engine.Serialization;

/// <summary>Marks a private or protected field as part of the record. Public fields need no mark.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SerializedAttribute : Attribute;
