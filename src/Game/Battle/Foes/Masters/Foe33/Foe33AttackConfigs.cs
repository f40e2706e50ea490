namespace Game.Battle;

/// <summary>Settings of <see cref="Foe33Attack1"/>, with the seeds of the row from left to right.</summary>
public class Foe33Attack1Config : FoeAttackConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.oneOrMoreBullets("bullet");
    }

    protected override void StateLimits(AttackLimits limits) => limits.Known(bulletConfig);
}

public sealed class Foe33Attack2Config : Foe33Attack1Config;

/// <summary>Settings of <see cref="Foe33Attack3"/>. <c>speed</c> is that of the walk to the first flower.</summary>
public sealed class Foe33Attack3Config : FoeAttackConfig;
