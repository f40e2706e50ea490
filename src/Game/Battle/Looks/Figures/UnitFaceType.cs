namespace Game.Battle;

/// <summary>The types of figures, by the number and order of their sides.</summary>
public static class UnitFaceType
{
    /// <summary>One side, which is mirrored.</summary>
    public const int none = 0;

    public const int hero8old = 1;
    public const int hero8face = 2;
    public const int foe4old = 3;
    public const int foe4face = 4;
    public const int foe2face = 5;
}
