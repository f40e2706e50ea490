namespace Game.Battle;

/// <summary>Further orders at certain moments, beside the rounds.</summary>
public sealed class FoeGroupAttack1ExtraConfig : FoeAttackConfig
{
    public int foeCount { get; private set; }

    public List<string> attack { get; private set; } = [];

    /// <summary>Seconds from the beginning. Of more than <see cref="FoeAttackConfig.count"/> some are left out by chance.</summary>
    public List<float> time { get; private set; } = [];

    /// <summary>The number that somebody was dealt says how he attacks.</summary>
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
