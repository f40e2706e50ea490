namespace Game.Battle;

public sealed class Foe31Attack1Config : FoeBlinkAttackConfig;

/// <summary>Two parties, each for its <c>duration</c>.</summary>
public sealed class Foe31Attack2Config : FoeBlinkAttackConfig
{
    public FoeSummonConfig? summon1 { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        summon1 = parameters.objectIfThere<FoeSummonConfig>("summon1");
    }
}

/// <summary>Guests, then the bill.</summary>
public sealed class Foe31Attack3Config : FoeBlinkAttackConfig
{
    /// <summary>Seconds for which its ground is marked.</summary>
    public float warningTime1 { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        warningTime1 = parameters.floatValue("warningTime1");
    }
}
