namespace Engine.UI.Layouts;

/// <summary>A mistake in a layout file, with the place where its author finds it.</summary>
public sealed class LayoutProblem
{
    public LayoutProblem(string file, int line, int column, string text)
    {
        File = file;
        Line = line;
        Column = column;
        Text = text;
    }

    public string File { get; }
    public int Line { get; }
    public int Column { get; }
    public string Text { get; }

    /// <summary>In the form that editors and the build turn into a link.</summary>
    public override string ToString() => $"{File}({Line},{Column}): error UI001: {Text}";
}
