namespace Game.UI;

/// <summary>The kinds of marks that a badge can show.</summary>
public static class RedPointType
{
    /// <summary>There is something to do or to claim.</summary>
    public const int RedPoint = 1;
    public const int New = 2;
    public const int upgrade = 3;
    public const int Max = 3;

    /// <summary>Not a mark of its own: the red dot stands for something free, which waits for the player.</summary>
    public const int Free = 4;
}
