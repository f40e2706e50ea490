namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBulletAttack2"/>.</summary>
public sealed partial class FoeShootAttack2Config : FoeAttackConfig
{
    /// <summary>Seconds for each strike. The list repeats.</summary>
    [Read] public List<float> prepareTimes { get; private set; } = [];

    /// <summary>Seconds for each strike. The list repeats.</summary>
    [Read] public List<float> waitingTimes { get; private set; } = [];

    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>The shots come with an animation event, not as soon as the foe winds up.</summary>
    [Read] public bool createBulletByEvent { get; private set; }
}
