namespace Game.Battle;

/// <summary>Groups of bolts.</summary>
public class Foe56Attack1Config : Foe56AttackConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public List<Vector2> pos { get; private set; } = [];

    /// <summary>One group is drawn: indexes into <see cref="bulletConfig"/>.</summary>
    public List<List<int>> seq { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletListValue("bullet");
        pos = parameters.vec2ListValue("pos");
        seq = parameters.intListListValue("seq");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.Known(bulletConfig);
        limits.PointInto(seq, bulletConfig);
    }
}

public sealed class Foe56Attack3Config : Foe56Attack1Config
{
    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        seq.ForEach(group => limits.Holds(pos, group.Count));
    }
}
