namespace Engine.UI;

// Enums that both code and layouts use. Layouts write the values small and with hyphens: "match-width".

public enum Blend { Normal, Add }

public enum Flip { None, X, Y, Both }

/// <summary>The direction in which a partly shown picture fills up.</summary>
public enum FillMethod { None, Horizontal, Vertical, Radial90, Radial180, Radial360 }

/// <summary>The side or corner from which a partly shown picture fills up.</summary>
public enum FillFrom { Start, End, Left = Start, Top = Start, Right = End, Bottom = End, TopLeft = 2, TopRight, BottomLeft, BottomRight }

public enum Fit { None, Contain, Cover, Stretch, MatchWidth, MatchHeight }

/// <summary>Alignment within a box, along either axis.</summary>
public enum Align { Start, Left = Start, Top = Start, Center, Middle = Center, End, Right = End, Bottom = End, Stretch }

/// <summary>What changes when a text and its box differ in size.</summary>
public enum AutoSize
{
    /// <summary>Nothing: the text is cut off at the box.</summary>
    None,

    /// <summary>The box follows the text, which breaks only at its own line breaks.</summary>
    Both,

    /// <summary>The height of the box follows the text, which wraps at the box's width.</summary>
    Height,

    /// <summary>The letters become smaller, never larger.</summary>
    Shrink,

    /// <summary>The end of the text is replaced by dots.</summary>
    Ellipsis,
}

public enum GraphShape { None, Rect, Ellipse }

public enum ScrollAxis { None, Vertical, Horizontal, Both }

public enum ButtonMode { Plain, Check, Radio }

public enum TitleForm { Percent, ValueMax, Value, Max, None }

public enum ListLayout { Column, Row, WrapRows, WrapColumns, Pages }

public enum Selection { None, Single, Multiple }

public enum DrawOrder { Ascending, Descending, Apex }

/// <summary>How a group arranges its members.</summary>
public enum Flow { None, Row, Column, Grid }

public enum Justify { Start, Middle, Center = Middle, End, Between }
