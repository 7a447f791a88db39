namespace Fernhoof.Content;

/// <summary>A mistake in what people edit. Lines and columns count from 1; 0 means the whole file or line.</summary>
public sealed record ContentFault(string File, int Line, int Column, string Message)
{
    // The form in which compilers report, so that editors and the build tool find the place.
    public override string ToString() => (Line, Column) switch
    {
        (0, _) => $"{File}: error: {Message}",
        (_, 0) => $"{File}({Line}): error: {Message}",
        _ => $"{File}({Line},{Column}): error: {Message}",
    };
}
