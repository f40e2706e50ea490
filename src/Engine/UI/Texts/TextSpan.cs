namespace Engine.UI.Texts;

/// <summary>The format of a stretch of text.</summary>
internal struct TextLook : IEquatable<TextLook>
{
    public Color? Color;
    public float Size;
    public bool Bold, Italic, Underline;

    /// <summary>Number of the link that it belongs to, or -1.</summary>
    public int Link;

    public readonly bool Equals(TextLook other) =>
        Color == other.Color && Size == other.Size && Bold == other.Bold && Italic == other.Italic && Underline == other.Underline
        && Link == other.Link;

    public override readonly bool Equals(object? other) => other is TextLook look && Equals(look);

    public override readonly int GetHashCode() => HashCode.Combine(Color, Size, Bold, Link);
}

/// <summary>A picture within a text, or empty space.</summary>
internal sealed class InlinePicture
{
    public Picture? Picture;
    public float Width, Height, Lower;
}

/// <summary>A stretch of the source text in one format, or a picture.</summary>
internal struct TextSpan
{
    public int Start, Length;
    public TextLook Look;
    public InlinePicture? Picture;
}
