namespace Game.Meta;

public static class ChapterStatus
{
    public const int Lock = 0;

    /// <summary>It can be played and isn't passed yet.</summary>
    public const int Unlock = 1;

    public const int Pass = 2;
}
