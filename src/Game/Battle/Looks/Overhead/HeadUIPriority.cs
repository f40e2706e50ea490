namespace Game.Battle;

/// <summary>The counters of which only one is shown over a unit's head: the one with the highest number.</summary>
public static partial class HeadUIPriority
{
    /// <summary>Never shown.</summary>
    public const int None = 0;

    public const int Shield = 1;
    public const int Buff = 3;
    public const int Weapon = 4;
    public const int Rage = 5;
    public const int Skin = 6;
}
