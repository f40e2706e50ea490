namespace Game.Battle;

/// <summary>Settings of attacks with shots that rise from the ground under the target.</summary>
public partial class RisingBlotsConfig : FoeAttackConfig
{
    /// <summary>The heights at which the shots rise. If this is empty, they rise at the target's own height.</summary>
    [Read] public List<Vector2> pos { get; private set; } = [];

    public BulletConfig? bulletConfig { get; private set; }

    protected virtual bool HasOneBullet => true;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        if (HasOneBullet)
            bulletConfig = parameters.bulletValue("bullet", -1);
    }

    protected override void StateLimits(AttackLimits limits) => limits.Known(bulletConfig);
}
