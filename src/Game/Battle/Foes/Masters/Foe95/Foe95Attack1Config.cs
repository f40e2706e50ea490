namespace Game.Battle;

/// <summary>
/// Settings of attacks with a rain of swords. The first sword falls after <c>prepareTime</c>. The foe plays <c>atkName</c> in a
/// loop.
/// </summary>
public class Foe95Attack1Config : FoeAttackConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    public int bulletCount { get; private set; }

    /// <summary>Seconds between two swords.</summary>
    public float interval { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet", IC.NotFound);
        bulletCount = parameters.intValue("bulletCount");
        interval = parameters.floatValue("interval");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.AboveZero(bulletCount);
    }
}

/// <summary>Settings of <see cref="Foe95Attack5"/>. <c>range</c> is the distance that the foe keeps.</summary>
public sealed class Foe95Attack5Config : Foe95Attack1Config;
