namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe90Attack11"/>. The first place is one of <see cref="pos"/>, counted from the hero, the second
/// <see cref="distance"/> beside it.
/// </summary>
public sealed partial class Foe90Attack11Config : FoeAttackConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    [Read] public List<Vector2> pos { get; private set; } = [];

    [Read] public float distance { get; private set; }

    /// <summary>Number of legs of the zigzag, which share <c>warningTime</c>.</summary>
    [Read] public int moveCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.NotEmpty(pos);
        limits.AboveZero(moveCount);
    }
}
