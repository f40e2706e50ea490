namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBulletAttack5"/>.</summary>
public sealed partial class FoeShootAttack5Config : FoeAttackConfig
{
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>The shots come with an animation event, not as soon as the foe winds up.</summary>
    [Read] public bool createBulletByEvent { get; private set; }
}
