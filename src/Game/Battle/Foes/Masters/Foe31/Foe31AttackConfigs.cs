namespace Game.Battle;

public sealed class Foe31Attack1Config : FoeBlinkAttackConfig;

/// <summary>
/// Settings of <see cref="Foe31Attack2"/>: two groups of summoned foes, which each stay for their <c>duration</c>.
/// </summary>
public sealed class Foe31Attack2Config : FoeBlinkAttackConfig
{
    public FoeSummonConfig? summon1 { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        summon1 = parameters.objectIfThere<FoeSummonConfig>("summon1");
    }
}

/// <summary>Settings of <see cref="Foe31Attack3"/>.</summary>
public sealed class Foe31Attack3Config : FoeBlinkAttackConfig
{
    /// <summary>Seconds for which the ground is marked before the hostess comes down.</summary>
    public float warningTime1 { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        warningTime1 = parameters.floatValue("warningTime1");
    }
}
