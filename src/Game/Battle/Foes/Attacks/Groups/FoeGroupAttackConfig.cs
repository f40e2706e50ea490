namespace Game.Battle;

/// <summary>Settings of <see cref="FoeGroupAttack"/>.</summary>
public sealed class FoeGroupAttackConfig : FoeAttackConfig
{
    /// <summary>Seconds between two shots.</summary>
    public float interval { get; private set; }

    /// <summary>Null for a leader that doesn't shoot.</summary>
    public BulletConfig? bulletConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        interval = parameters.floatValue("interval");
        bulletConfig = parameters.bulletValue("bullet", -1);
    }
}
