namespace Game.Battle;

/// <summary>Kinds of foes, by what works against them.</summary>
public static class ChapterStagePoolType
{
    public const string one = "one";
    public const string aoe = "aoe";
}
