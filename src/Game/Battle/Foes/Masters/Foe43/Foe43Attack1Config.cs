namespace Game.Battle;

/// <summary>Settings of <see cref="Foe43Attack1"/>.</summary>
public sealed class Foe43Attack1Config : FoeAttackConfig
{
    public Foe43Attack1HurtConfig hurt { get; private set; } = null!;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        hurt = parameters.objectValue<Foe43Attack1HurtConfig>("hurt");
    }
}

/// <summary>How long the pedant stands still, and how he answers hits.</summary>
public sealed class Foe43Attack1HurtConfig : NSConfigObject
{
    /// <summary>The most seconds that the attack takes.</summary>
    public float time { get; private set; }

    /// <summary>The number of hits from which on he answers each one.</summary>
    public int triggerCount { get; private set; }

    /// <summary>The number of hits after which the attack ends.</summary>
    public int overCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        time = parameters.floatValue("time");
        triggerCount = parameters.intValue("triggerCount");
        overCount = parameters.intValue("overCount");
    }
}
