namespace Game.Battle;

/// <summary>The priorities of skins. The one with the highest decides the hero's figure.</summary>
public static class SkinPriority
{
    public const int Default = 0;
    public const int Equipment = 1;
    public const int Vanity = 2;
    public const int Skin = 3;

    /// <summary>Borrowed equipment.</summary>
    public const int TryUse = 4;
}
