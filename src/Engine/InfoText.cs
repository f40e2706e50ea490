using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Formats the text of an info line from <c>$"..."</c>, but only if somebody listens to the log.</summary>
[InterpolatedStringHandler]
public ref struct InfoText
{
    private DefaultInterpolatedStringHandler text;

    public InfoText(int literalLength, int formattedCount, out bool isHeard)
    {
        isHeard = Log.IsHeard;
        if (isHeard)
            text = new DefaultInterpolatedStringHandler(literalLength, formattedCount);
    }

    public void AppendLiteral(string value) => text.AppendLiteral(value);

    public void AppendFormatted<T>(T value) => text.AppendFormatted(value);

    public void AppendFormatted<T>(T value, string? format) => text.AppendFormatted(value, format);

    internal string ToStringAndClear() => text.ToStringAndClear();
}
