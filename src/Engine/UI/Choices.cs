namespace Engine.UI;

// The words that both code and layouts use. Layouts write them small and with hyphens: "match-width".

public enum Blend { Normal, Add }

public enum Flip { None, X, Y, Both }

/// <summary>How a picture that is partly shown grows.</summary>
public enum FillMethod { None, Horizontal, Vertical, Radial90, Radial180, Radial360 }

/// <summary>The side or corner from which a partly shown picture grows.</summary>
public enum FillFrom { Start, End, Left = Start, Top = Start, Right = End, Bottom = End, TopLeft = 2, TopRight, BottomLeft, BottomRight }

public enum Fit { None, Contain, Cover, Stretch, MatchWidth, MatchHeight }

/// <summary>Place within a box, along any axis.</summary>
public enum Align { Start, Left = Start, Top = Start, Center, Middle = Center, End, Right = End, Bottom = End, Stretch }

/// <summary>What gives way when a text and its box differ in size.</summary>
public enum AutoSize
{
    /// <summary>The text: it is cut off at the box.</summary>
    None,

    /// <summary>The box: it follows the text, which breaks only where it says so.</summary>
    Both,

    /// <summary>The height of the box; the text wraps at its width.</summary>
    Height,

    /// <summary>The letters: they become smaller, never larger.</summary>
    Shrink,

    /// <summary>The end of the text, which turns into dots.</summary>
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
