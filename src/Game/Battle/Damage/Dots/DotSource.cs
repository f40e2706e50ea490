namespace Game.Battle;

/// <summary>What caused damage over time.</summary>
public static class DotSource
{
    public const int None = 0;
    public const int Skill = 1;
}
