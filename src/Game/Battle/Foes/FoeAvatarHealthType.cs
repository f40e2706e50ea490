namespace Game.Battle.Foes;

/// <summary>How the health of a foe depends on those that it brought.</summary>
public static class FoeAvatarHealthType
{
    public const int HealthNone = 0;
    public const int HealthShare = 1;
    public const int HealthDeath = 2;
    public const int HealthSplit = 3;
    public const int HealthRemove = 4;

    /// <summary>It only brings them, and does not count itself.</summary>
    public const int HealthClear = 5;
}
