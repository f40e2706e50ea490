namespace Game.Battle;

/// <summary>Characters, which are the numbers of skeletons, that code refers to.</summary>
public static partial class FoeCharacter
{
    public const int Normal = 1;
    public const int Archer = 2;
    public const int Fat = 3;
    public const int Sword = 6;
    public const int Chest = 8;
    public const int Min = 1;
    public const int Max = 45;

    /// <summary>Scale of effects that are drawn on a character; 1 for all others.</summary>
    public static readonly Dictionary<int, float> ScaleRate = new() { [27] = 1.5f };
}
