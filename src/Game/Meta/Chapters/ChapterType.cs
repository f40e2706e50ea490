namespace Game.Meta;

/// <summary>The type of a chapter: the main one, or a group of trials.</summary>
public static class ChapterType
{
    public const int Normal = 0;
    public const int Trial1 = 1;
    public const int Trial2 = 2;
    public const int Trial3 = 3;
    public const int Trial4 = 4;
    public const int OtherTrial = 5;
    public const int Clan = 6;
    public const int InternalForce = 7;
}
