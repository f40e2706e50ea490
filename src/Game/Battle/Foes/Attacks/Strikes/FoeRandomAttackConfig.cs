namespace Game.Battle;

/// <summary>Settings of <see cref="FoeRandomAttack"/>.</summary>
public sealed class FoeRandomAttackConfig : FoeAttackConfig
{
    /// <summary>Seconds of winding up and warning. One entry is drawn for each strike.</summary>
    public List<float> warningTimes { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        warningTimes = parameters.floatListValue("warningTimes");
    }
}
