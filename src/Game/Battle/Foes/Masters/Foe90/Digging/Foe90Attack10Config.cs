namespace Game.Battle;

/// <summary>Settings of <see cref="Foe90Attack10"/>, with the place of each lump ahead of the foe.</summary>
public sealed partial class Foe90Attack10Config : FoeAttackConfig
{
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    [Read] public List<Vector2> pos { get; private set; } = [];

    /// <summary>How far from the hero the foe first digs, when there is time.</summary>
    [Read] public float moveRange { get; private set; }

    /// <summary>Above 0, the foe comes up under the lump with this warning time; otherwise under a random one.</summary>
    [Read] public float digTime { get; private set; }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.Holds(pos, bulletConfig.Count);
    }
}
