namespace Game.Battle;

/// <summary>Two spots: one of <see cref="pos"/> from the hero, and one <see cref="distance"/> beside that.</summary>
public sealed class Foe90Attack11Config : FoeAttackConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    public List<Vector2> pos { get; private set; } = [];

    public float distance { get; private set; }

    /// <summary>Legs, which share <c>warningTime</c>.</summary>
    public int moveCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet");
        pos = parameters.vec2ListValue("pos");
        distance = parameters.floatValue("distance");
        moveCount = parameters.intValue("moveCount");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.NotEmpty(pos);
        limits.AboveZero(moveCount);
    }
}
