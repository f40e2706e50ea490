namespace Game.Battle;

/// <summary>What caused damage over time.</summary>
public enum DotSource
{
    None = 0,
    Skill = 1,
}
