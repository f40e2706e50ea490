namespace Game.Battle;

/// <summary>Further orders at certain moments, beside the rounds.</summary>
public sealed class FoeGroupAttack1ExtraConfig : FoeAttackConfig
{
    public int foeCount { get; private set; }

    public List<string> attack { get; private set; } = [];

    /// <summary>
    /// Seconds from the beginning of the attack. With more than <see cref="FoeAttackConfig.count"/> entries, random ones are left
    /// out.
    /// </summary>
    public List<float> time { get; private set; } = [];

    /// <summary>The number that a foe was dealt chooses its attack.</summary>
    public bool randomByAtkIndex { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        foeCount = parameters.intValue("foeCount");
        attack = parameters.stringListValue("attack");
        time = parameters.floatListValue("time");
        randomByAtkIndex = parameters.boolValue("randomByAtkIndex");
    }
}
