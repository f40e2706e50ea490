namespace Game.Battle;

/// <summary>A seating plan round the hero.</summary>
public class Foe5Attack3Config : FoeBlinkAttackConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    /// <summary>Seats, from the target's feet.</summary>
    public List<Vector2> pos { get; private set; } = [];

    /// <summary>One plan is drawn: indexes into <see cref="pos"/>.</summary>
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
        limits.That(seq.TrueForAll(static plan => plan.Count > 0), "each entry of seq needs a place for the foe");
    }
}
