namespace Game.Battle;

/// <summary>Settings of <see cref="Foe104Attack"/>. Each charge is <c>speed</c> times <c>moveTime</c> long.</summary>
public sealed partial class Foe104AttackConfig : FoeBlinkAttackConfig
{
    /// <summary>The marked lane turns after the target during the wind-up.</summary>
    [Read] public bool followWarning { get; private set; }

    [Read] public List<float> prepareTimes { get; private set; } = [];

    [Read] public List<float> warningTimes { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        disappearAni = parameters.stringValue("disappearAni", "disappear");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.NotEmpty(prepareTimes);
        limits.NotEmpty(warningTimes);
    }
}
