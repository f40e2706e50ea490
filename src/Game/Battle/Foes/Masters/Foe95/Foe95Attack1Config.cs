namespace Game.Battle;

/// <summary>A rain of swords. The first falls after <c>prepareTime</c>; meanwhile he plays <c>atkName</c> in a loop.</summary>
public class Foe95Attack1Config : FoeAttackConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    public int bulletCount { get; private set; }

    /// <summary>Seconds after each.</summary>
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

/// <summary>The same, while he keeps the distance <c>range</c>.</summary>
public sealed class Foe95Attack5Config : Foe95Attack1Config;
