namespace Engine.UI;

/// <summary>Breaks the text into lines, and fits the text and its field to each other.</summary>
public partial class TextField
{
    /// <summary>The smallest size to which a line shrinks, as a fraction of the font size.</summary>
    private const float SmallestLine = 0.6f;

    // What has to be recomputed before the text can be measured.
    private bool lettersAreOld = true, linesAreOld = true;
    private bool isMeasuring;

    /// <summary>Whether its layout gives a width but no height: then a text that shrinks is one line.</summary>
    private bool isLineHigh;

    /// <summary>Sets how the text uses its layout's size: with a width only it wraps, with both it keeps its box.</summary>
    internal virtual void UseAuthoredSize(bool widthIsGiven, bool heightIsGiven)
    {
        isLineHigh = widthIsGiven && !heightIsGiven;
        autoSize = !widthIsGiven ? AutoSize.Both : heightIsGiven ? AutoSize.Shrink : AutoSize.Height;
    }

    /// <summary>Updates the lines and, where it depends on them, the size.</summary>
    internal void Measure()
    {
        if (!linesAreOld || isMeasuring || IsDisposed)
            return;

        isMeasuring = true;
        if (lettersAreOld)
        {
            style.Font = UIFonts.Find(font);
            Lines.Read(ShownText, style);
        }

        lettersAreOld = linesAreOld = false;
        paintIsOld = true;
        var limit = style.SingleLine || autoSize == AutoSize.Both || Width <= 0 ? float.MaxValue : Width;
        Lines.Break(limit);
        switch (autoSize)
        {
            case AutoSize.Both:
                Resize(Lines.Width, Lines.Height);
                break;
            case AutoSize.Height:
                Resize(AskedSize.X, Lines.Height);
                break;
            case AutoSize.Shrink:
                Shrink(limit);
                break;
            case AutoSize.Ellipsis:
                Lines.CutOff(Width, Height);
                lettersAreOld = true; // the end is gone; another width needs it again
                break;
        }

        isMeasuring = false;
    }

    /// <summary>Called when the letters or their size have changed.</summary>
    private protected void ChangeLetters()
    {
        lettersAreOld = linesAreOld = true;
        MeasureIfSizeFollows();
    }

    private protected override void SizeChanged(float oldWidth, float oldHeight)
    {
        paintIsOld = true;
        if (isMeasuring || autoSize == AutoSize.Both)
            return;

        linesAreOld = true;
        if (Width != oldWidth && autoSize == AutoSize.Height)
            Measure(); // whoever places it needs its height next
    }

    private void MeasureIfSizeFollows()
    {
        if ((autoSize is AutoSize.Both or AutoSize.Height || isLineHigh) && Parent is not { IsBuilding: true })
            Measure();
    }

    private void Shrink(float limit)
    {
        if (isLineHigh)
        {
            Lines.Break(float.MaxValue);
            Resize(AskedSize.X, Lines.Height);
            if (Lines.Width > Width + 0.5f)
                ShrinkLine(float.MaxValue, Width / Lines.Width);
            return;
        }

        if (Lines.Width <= Width + 0.5f && Lines.Height <= Height + 0.5f)
            return;

        if (style.SingleLine)
        {
            ShrinkLine(limit, Math.Min(1, Math.Min(Width / Lines.Width, Height / Lines.Height)));
            return;
        }

        var (small, large) = (0.1f, 1f);
        for (var i = 0; i < 7; i++)
        {
            var middle = (small + large) / 2;
            Lines.Break(limit, middle);
            if (Lines.Width <= Width + 0.5f && Lines.Height <= Height + 0.5f)
                small = middle;
            else
                large = middle;
        }

        Lines.Break(limit, small);
    }

    /// <summary>Shrinks a line down to the smallest readable size; what is still too long ends in dots.</summary>
    private void ShrinkLine(float limit, float factor)
    {
        Lines.Break(limit, Math.Max(factor, SmallestLine));
        if (factor >= SmallestLine)
            return;

        Lines.CutOff(Width, Height);
        lettersAreOld = true; // the end is gone; another width needs it again
    }
}
