namespace Game.Battle;

/// <summary>Settings of <see cref="Foe19Attack9"/>. A pattern gives each copy its entry of <c>bulletPos</c>.</summary>
public sealed partial class Foe19Attack9Config : Foe19BaseCopyAttackConfig
{
    /// <summary>Seconds between the first shots of two copies.</summary>
    [Read] public float indexDelay { get; private set; }

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.PointInto(bulletSeq, bulletPos);
    }
}
