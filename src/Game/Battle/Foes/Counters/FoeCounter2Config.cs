namespace Game.Battle;

/// <summary>Settings of <see cref="FoeCounter2Skill"/>.</summary>
public sealed class FoeCounter2Config : FoeVolleyCounterConfig
{
    /// <summary>Seconds between volleys.</summary>
    public float cooldown { get; private set; }

    public BulletConfig? bulletConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        cooldown = parameters.floatValue("cooldown");
        bulletConfig = parameters.bulletValue("bullet");
    }
}
