namespace Game.Battle;

/// <summary>A blow from above, and rolls of the drum. Of each list, the last entry stays.</summary>
public sealed class Foe28Attack3Config : FoeBlinkAttackConfig
{
    public DrumRingsConfig Rings { get; private set; } = null!;

    /// <summary>One is drawn; its length is the number of rolls.</summary>
    public List<List<int>> seq { get; private set; } = [];

    /// <summary>A roll that another follows takes at most so many seconds.</summary>
    public List<float> atkTimes { get; private set; } = [];

    /// <summary>The width of the marked circle.</summary>
    public float circleRange { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        Rings = new DrumRingsConfig(parameters);
        seq = parameters.intListListValue("seq");
        atkTimes = parameters.floatListValue("atkTimes");
        circleRange = parameters.floatValue("circleRange");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        Rings.StateLimits(limits);
        limits.NotEmpty(seq);
        limits.NotEmpty(atkNames);
        limits.NotEmpty(atkTimes);
        limits.AboveZero(circleRange);
    }
}
