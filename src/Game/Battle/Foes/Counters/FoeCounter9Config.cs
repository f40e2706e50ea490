namespace Game.Battle;

/// <summary>Marks that go off all at once.</summary>
public sealed class FoeCounter9Config : FoeVolleyCounterConfig
{
    /// <summary>Seconds for which they glow before.</summary>
    public float delay { get; private set; }

    public BulletConfig? bulletConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        delay = parameters.floatValue("delay");
        bulletConfig = parameters.bulletValue("bullet");
    }
}
