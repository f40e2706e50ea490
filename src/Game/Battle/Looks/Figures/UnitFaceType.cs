namespace Game.Battle;

/// <summary>The types of figures, by the number and order of their sides.</summary>
public enum UnitFaceType
{
    /// <summary>One side, which is mirrored.</summary>
    none = 0,

    hero8old = 1,
    hero8face = 2,
    foe4old = 3,
    foe4face = 4,
    foe2face = 5,
}
