namespace Game.Battle;

/// <summary>Of several figures that the hero could have, the one with the highest counts.</summary>
public static class SkinPriority
{
    public const int Default = 0;
    public const int Equipment = 1;
    public const int Vanity = 2;
    public const int Skin = 3;

    /// <summary>What he has borrowed.</summary>
    public const int TryUse = 4;
}
