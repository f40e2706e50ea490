namespace Game.Battle;

/// <summary>What brought a lasting damage.</summary>
public static class DotSource
{
    public const int None = 0;
    public const int Skill = 1;
}
