namespace Game.Meta;

public enum ChapterStatus
{
    Lock = 0,

    /// <summary>It can be played and isn't passed yet.</summary>
    Unlock = 1,

    Pass = 2,
}
