namespace Game.Battle;

/// <summary>Shots for the hits that a foe takes in its pauses.</summary>
public sealed class FoeCounter5Config : FoeVolleyCounterConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet");
    }
}
