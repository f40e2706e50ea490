namespace Game.UI;

/// <summary>The kinds of marks that a badge can show.</summary>
public enum RedPointType
{
    /// <summary>There is something to do or to claim.</summary>
    RedPoint = 1,
    New = 2,
    upgrade = 3,
    Max = 3,

    /// <summary>Not a mark of its own: the red dot stands for something free, which waits for the player.</summary>
    Free = 4,
}
