namespace Game.Battle;

/// <summary>Shots that a foe leaves behind.</summary>
public sealed class FoeCounter4Config : FoeVolleyCounterConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    /// <summary>From its feet, to either side.</summary>
    public List<Vector2> pos { get; private set; } = [];

    public DotConfig? dot { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet");
        pos = parameters.vec2ListValue("pos");
        dot = parameters.objectIfThere<DotConfig>("dot");
    }
}
