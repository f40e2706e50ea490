/*
 * Finds the link under a point by going through the measured lines and their glyphs. TakeClick
 * passes a click on to the base only where a link lies, and LookForLink, added to Clicked by the
 * constructor, then looks the link up again and raises LinkClicked with its address.
 */
using System.Numerics;
using Engine.UI.Texts;

namespace Engine.UI;

/// <summary>A text with links.</summary>
public sealed class RichTextField : TextField
{
    private UIEvent? linkClicked;

    public RichTextField() => Clicked.Add(LookForLink);

    /// <summary>Raised with the link's address. The tap also counts as a click on the parent.</summary>
    public UIEvent LinkClicked => linkClicked ??= new UIEvent(this, nameof(LinkClicked));

    internal bool HasLinkAt(Vector2 onRoot) => LinkAt(FromRoot(onRoot)) != null;

    internal override void TakeClick(EventContext click)
    {
        if (HasLinkAt(click.Position))
            base.TakeClick(click);
    }

    private protected override void DisposeContent()
    {
        linkClicked?.Clear();
        base.DisposeContent();
    }

    private void LookForLink(EventContext touch)
    {
        if (LinkAt(FromRoot(touch.Position)) is { } link)
            linkClicked?.Raise(link);
    }

    /// <summary>
    /// Takes a point in the field's own coordinates, so callers convert with FromRoot first.
    /// </summary>
    private string? LinkAt(Vector2 point)
    {
        Measure();
        var glyphs = Lines.Glyphs;
        var down = TextPainter.Shift(VerticalAlign, Height - Lines.Height);
        foreach (var line in Lines.Lines)
        {
            // The lower edge is excluded, so a point on the border of two touching lines belongs
            // to the lower one.
            if (point.Y < line.Top + down || point.Y >= line.Top + line.Height + down)
                continue;

            var x = point.X - TextPainter.Shift(Align, Width - line.Width);
            for (var i = line.Start; i < line.Start + line.Count; i++)
            {
                var link = Lines.Spans[glyphs[i].Span].Look.Link;
                // A negative index marks a glyph without a link.
                if (link >= 0 && x >= glyphs[i].X && x < glyphs[i].X + Lines.WidthOf(glyphs[i]))
                    return Lines.Links[link];
            }
        }

        return null;
    }
}
