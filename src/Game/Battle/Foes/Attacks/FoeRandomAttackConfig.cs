namespace Game.Battle;

/// <summary>Nobody knows how long it winds up.</summary>
public sealed class FoeRandomAttackConfig : FoeAttackConfig
{
    /// <summary>One of them, by chance.</summary>
    public List<float> warningTimes { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        warningTimes = parameters.floatListValue("warningTimes");
    }
}
