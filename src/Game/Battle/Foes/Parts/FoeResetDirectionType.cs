namespace Game.Battle;

/// <summary>From where a foe looks at its target.</summary>
public static class FoeResetDirectionType
{
    public const int Normal = 0;

    /// <summary>From the middle of its group, so that all of it looks to the same side.</summary>
    public const int Group = 1;
}
