namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe103Attack8"/>. <c>range</c> is the foe's distance from the hero, <c>atkTime</c> the pause after each
/// seal.
/// </summary>
public sealed class Foe103Attack8Config : FoeAttackConfig
{
    /// <summary>Seconds from the beginning of a strike until its seal falls.</summary>
    public float disappearTime { get; private set; }

    /// <summary>The foe changes its place before each strike.</summary>
    public bool disappear { get; private set; }

    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        disappearTime = parameters.floatValue("disappearTime");
        disappear = parameters.boolValue("disappear");
        bulletConfig = parameters.bulletListValue("bullet");
    }

    protected override void StateLimits(AttackLimits limits) => limits.Known(bulletConfig);
}
