namespace Game.Battle;

/// <summary>Settings of <see cref="FoeStunAttack1"/>. Lists have an entry for each strike.</summary>
public sealed class FoeStunAttack1Config : FoeAttackConfig
{
    public float stunTime { get; private set; }

    public List<float> warningTimes { get; private set; } = [];

    public List<float> prepareTimes { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        stunTime = parameters.floatValue("stunTime");
        warningTimes = parameters.floatListValue("warningTimes");
        prepareTimes = parameters.floatListValue("prepareTimes");
    }
}
