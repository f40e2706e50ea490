namespace Game.Battle;

/// <summary>The leader shoots while its company is away.</summary>
public sealed class FoeGroupAttackConfig : FoeAttackConfig
{
    /// <summary>Seconds from shot to shot.</summary>
    public float interval { get; private set; }

    /// <summary>None for a leader that only lets them vanish.</summary>
    public BulletConfig? bulletConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        interval = parameters.floatValue("interval");
        bulletConfig = parameters.bulletValue("bullet", -1);
    }
}
