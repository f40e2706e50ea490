namespace Game.Battle;

/// <summary>Settings of <see cref="Foe10Attack"/>, which throws one seed with each strike.</summary>
public sealed partial class Foe10AttackConfig : FoeShootAttackConfig
{
    /// <summary>Offsets from the target's feet, of which one is drawn for each seed.</summary>
    [Read] public List<Vector2> pos { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits) => limits.Known(bullet);
}
