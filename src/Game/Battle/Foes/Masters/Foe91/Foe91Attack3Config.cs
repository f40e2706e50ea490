namespace Game.Battle;

/// <summary>A whirl out of the smoke.</summary>
public sealed class Foe91Attack3Config : FoeAttackConfig
{
    /// <summary>Seconds that she takes to vanish, and as many in which her new place is marked.</summary>
    public float disappearTime { get; private set; }

    /// <summary>What a whirl leaves behind with <see cref="probability"/>, at one of <see cref="pos"/> from her feet.</summary>
    public BulletConfig? bulletConfig { get; private set; }

    public List<Vector2> pos { get; private set; } = [];

    public float probability { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        disappearTime = parameters.floatValue("disappearTime");
        bulletConfig = parameters.bulletValue("bullet", IC.NotFound);
        pos = parameters.vec2ListValue("pos");
        probability = parameters.floatValue("probability");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        if (bulletConfig != null)
            limits.NotEmpty(pos);
    }
}
