namespace Game.Battle;

/// <summary>Shots that rise from the ground under the target.</summary>
public class Foe43AttackConfig : FoeAttackConfig
{
    /// <summary>The heights at which they do; at the target's own when there are none.</summary>
    public List<Vector2> pos { get; private set; } = [];

    public float duration { get; private set; }

    public BulletConfig? bulletConfig { get; private set; }

    protected virtual bool HasOneBullet => true;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        pos = parameters.vec2ListValue("pos");
        duration = parameters.floatValue("duration");
        if (HasOneBullet)
            bulletConfig = parameters.bulletValue("bullet", -1);
    }

    protected override void StateLimits(AttackLimits limits) => limits.Known(bulletConfig);
}
