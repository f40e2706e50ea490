namespace Game.Battle;

/// <summary>A row of seeds, from left to right.</summary>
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

/// <summary>He walks to his first flower at <c>speed</c>.</summary>
public sealed class Foe33Attack3Config : FoeAttackConfig;
