namespace Game.Battle;

public sealed partial class HeroCritConfig : NSConfigObject
{
    /// <summary>The chance of a critical hit, from 0 to 1.</summary>
    [Read] public float chance { get; private set; }

    /// <summary>The factor on a critical hit's damage.</summary>
    [Read] public float damage { get; private set; }
}
