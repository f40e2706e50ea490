namespace Game.Battle;

/// <summary>Shots that pace off the ground before him.</summary>
public class Foe19Attack5Config : Foe19BaseShotAttackConfig
{
    /// <summary>From his feet, x towards the target.</summary>
    public List<Vector2> pos { get; private set; } = [];

    /// <summary>One order is drawn: indexes into <see cref="pos"/>.</summary>
    public List<List<int>> seq { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        pos = parameters.vec2ListValue("pos");
        seq = parameters.intListListValue("seq");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.Known(bullet);
        limits.PointInto(seq, pos);
        limits.That(seq.TrueForAll(static order => order.Count > 0), "an order of seq must not be empty");
    }
}

public sealed class Foe19Attack6Config : Foe19Attack5Config;
