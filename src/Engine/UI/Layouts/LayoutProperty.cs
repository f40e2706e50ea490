namespace Engine.UI.Layouts;

/// <summary>Everything that a layout can say of an element. The numbers stand in baked packages.</summary>
public enum LayoutProperty : byte
{
    None,

    // all elements
    Position, Size, Visible, Touchable, Greyed, Alpha, Rotation, Scale, Pivot, PivotIsAnchor, Blend, Order, MinSize, Grow,

    // pictures and shapes
    Source, Color, Flip, FillAmount, FillMethod, FillFrom, Clockwise, Fit, Align, VerticalAlign, AutoSize, Frame, Playing,
    Shape, LineWidth, LineColor, Corner,

    // texts
    Text, Font, FontSize, LineHeight, LetterSpacing, Bold, Italic, Underline, OutlineWidth, OutlineColor, ShadowOffset,
    ShadowColor, Thicken, SingleLine, TextAutoSize, Prompt, MaxLength, Allowed, Password,

    // items with children
    Opaque, Clip, Padding, Mask, MaskInverted, Scroll, ScrollSnap, ScrollPaged, ScrollPages,
    Title, Icon, TitleColor, TitleFontSize, Selected, Pages, Selects, Deselects, Mode, Toggles, Sound, SoundVolume,
    TitleForm, MinValue, MaxValue, Value, Reverse, Popup,

    // lists, rows, columns and grids
    ItemUrl, Layout, Gap, Columns, Lines, Selection, DrawOrder, SkipHidden, Flow, Justify,

    // transitions only
    Move,

    // texts again: at the end, so that baked packages stay as they are
    Balanced,
}
