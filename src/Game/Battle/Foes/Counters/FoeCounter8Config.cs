namespace Game.Battle;

/// <summary>Marks that gather on the target, and go off one by one.</summary>
public sealed class FoeCounter8Config : FoeVolleyCounterConfig
{
    /// <summary>Seconds between two marks.</summary>
    public float signInterval { get; private set; }

    /// <summary>So many at most.</summary>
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
