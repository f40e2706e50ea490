namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe28Attack4"/>: two series of shots, with a strike from above between them. Only the second series may
/// be empty.
/// </summary>
public sealed class Foe28Attack4Config : TwoSeriesConfig
{
    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.Known(bulletConfig);
    }
}
