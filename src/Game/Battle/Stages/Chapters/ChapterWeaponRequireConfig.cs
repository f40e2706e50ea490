namespace Game.Battle;

/// <summary>
/// How much stronger foes are from a stage on at which the player should have better weapons, or better means against many foes.
/// </summary>
public sealed partial class ChapterWeaponRequireConfig : NSConfigObject
{
    /// <summary>The first stage for which this counts, from 1.</summary>
    [Read] public int startWave { get; private set; }

    [Read] public double healthRate { get; private set; } = 1;

    [Read] public double attackRate { get; private set; } = 1;

    [Read] public float clearRate { get; private set; } = 1;
}
