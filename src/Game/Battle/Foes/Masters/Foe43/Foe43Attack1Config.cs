namespace Game.Battle;

/// <summary>A guard, and the <c>summon</c> with which it answers.</summary>
public sealed class Foe43Attack1Config : FoeAttackConfig
{
    public Foe43Attack1HurtConfig hurt { get; private set; } = null!;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        hurt = parameters.objectValue<Foe43Attack1HurtConfig>("hurt");
    }
}

/// <summary>The guard.</summary>
public sealed class Foe43Attack1HurtConfig : NSConfigObject
{
    /// <summary>Seconds, at most.</summary>
    public float time { get; private set; }

    /// <summary>From so many hits on he answers each.</summary>
    public int triggerCount { get; private set; }

    /// <summary>After so many it ends.</summary>
    public int overCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        time = parameters.floatValue("time");
        triggerCount = parameters.intValue("triggerCount");
        overCount = parameters.intValue("overCount");
    }
}
