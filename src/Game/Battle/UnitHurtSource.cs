namespace Game.Battle;

/// <summary>What a hit comes from.</summary>
// TODO: damage
public static class UnitHurtSource
{
    public const int Normal = 0;
}
