namespace Game.Battle;

/// <summary>Two series of shots, with a blow from above between them. Only the second may be empty.</summary>
public sealed class Foe28Attack4Config : Foe5Attack1Config
{
    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.Known(bulletConfig);
    }
}
