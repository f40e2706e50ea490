namespace Game.Battle;

/// <summary>
/// Settings of attacks with a rain of swords. The first sword falls after <c>prepareTime</c>. The foe plays <c>atkName</c> in a
/// loop.
/// </summary>
public partial class Foe95Attack1Config : FoeAttackConfig
{
    [Read("bullet")] public BulletConfig? bulletConfig { get; private set; }

    [Read] public int bulletCount { get; private set; }

    /// <summary>Seconds between two swords.</summary>
    [Read] public float interval { get; private set; }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.AboveZero(bulletCount);
    }
}

/// <summary>Settings of <see cref="Foe95Attack5"/>. <c>range</c> is the distance that the foe keeps.</summary>
public sealed class Foe95Attack5Config : Foe95Attack1Config;
