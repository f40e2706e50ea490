namespace Game.Battle;

/// <summary>A blow out of nowhere, and what he calls down after it.</summary>
public class Foe5Attack2Config : FoeBlinkAttackConfig
{
    /// <summary>In this order; none for the blow alone.</summary>
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletListValue("bullet");
    }

    protected override void StateLimits(AttackLimits limits) =>
        limits.That(!bulletConfig.Contains(null), "bullet must name bullets that are there");
}

public sealed class Foe5Attack6Config : Foe5Attack2Config;
