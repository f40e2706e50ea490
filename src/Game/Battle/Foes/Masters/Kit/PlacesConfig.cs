namespace Game.Battle;

/// <summary>Settings of attacks on several places around the hero, of which the foe takes one.</summary>
public partial class PlacesConfig : FoeBlinkAttackConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    /// <summary>Places, counted from the target's feet.</summary>
    [Read] public List<Vector2> pos { get; private set; } = [];

    /// <summary>Sets of places, as indexes into <see cref="pos"/>. One set is drawn.</summary>
    [Read] public List<List<int>> seq { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.PointInto(seq, pos);
        limits.That(seq.TrueForAll(static plan => plan.Count > 0), "each entry of seq needs a place for the foe");
    }
}
