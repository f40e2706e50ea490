namespace Game.Battle;

/// <summary>Spots round the hero: the foe takes one, bullets take the others.</summary>
public class Foe90AttackConfig : FoeBlinkAttackConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    public List<Vector2> pos { get; private set; } = [];

    /// <summary>One is drawn: indexes into <see cref="pos"/>.</summary>
    public List<List<int>> seq { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet");
        pos = parameters.vec2ListValue("pos");
        seq = parameters.intListListValue("seq");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.PointInto(seq, pos);
        limits.That(seq.TrueForAll(static pattern => pattern.Count > 0), "each pattern of seq needs a spot for the foe");
    }
}

public sealed class Foe90Attack7Config : FoeBlinkAttackConfig;
