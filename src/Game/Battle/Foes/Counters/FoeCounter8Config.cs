namespace Game.Battle;

/// <summary>Settings of <see cref="FoeCounter8Skill"/>.</summary>
public sealed class FoeCounter8Config : FoeVolleyCounterConfig
{
    /// <summary>Seconds between two marks.</summary>
    public float signInterval { get; private set; }

    /// <summary>The target gets no further mark when it carries this many.</summary>
    public int signCount { get; private set; }

    public BulletConfig? bulletConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        signInterval = parameters.floatValue("signInterval");
        signCount = parameters.intValue("signCount");
        bulletConfig = parameters.bulletValue("bullet");
    }
}
