namespace Game.Battle;

/// <summary>Settings of <see cref="Foe19Attack5"/>.</summary>
public partial class Foe19Attack5Config : Foe19BaseShotAttackConfig
{
    /// <summary>Places, counted from the captain's feet. A positive x points to the target.</summary>
    [Read] public List<Vector2> pos { get; private set; } = [];

    /// <summary>Orders of the shots, as indexes into <see cref="pos"/>. One order is drawn.</summary>
    [Read] public List<List<int>> seq { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.Known(bullet);
        limits.PointInto(seq, pos);
        limits.That(seq.TrueForAll(static order => order.Count > 0), "an order of seq must not be empty");
    }
}

public sealed class Foe19Attack6Config : Foe19Attack5Config;
