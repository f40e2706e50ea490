namespace Game.Battle;

/// <summary>Settings of a <see cref="FoeBaseDashChainAttack"/>. Lists have an entry for each charge.</summary>
public abstract class FoeBaseDashChainConfig : FoeAttackConfig
{
    public List<float> distances { get; private set; } = [];

    public List<float> prepareTimes { get; private set; } = [];

    public List<float> warningTimes { get; private set; } = [];

    /// <summary>1 towards the target, 0 away from it.</summary>
    public List<int> direction { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        distances = parameters.floatListValue("distances");
        prepareTimes = parameters.floatListValue("prepareTimes");
        warningTimes = parameters.floatListValue("warningTimes");
        direction = parameters.intListValue("direction");
    }
}
