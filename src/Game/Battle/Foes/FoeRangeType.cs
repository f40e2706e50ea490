namespace Game.Battle.Foes;

/// <summary>The shape of what an attack reaches.</summary>
// TODO: foes - names in configuration
public static class FoeRangeType
{
    public const int circle = 0;

    /// <summary>Along the ground, ahead of the attacker.</summary>
    public const int rect = 1;

    public const int hollow = 2;
    public const int weakRect = 3;
    public const int hollowPart = 4;
}
