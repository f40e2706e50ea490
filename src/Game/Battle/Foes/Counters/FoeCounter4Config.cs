namespace Game.Battle;

/// <summary>Settings of <see cref="FoeCounter4Skill"/>.</summary>
public sealed class FoeCounter4Config : FoeVolleyCounterConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    /// <summary>Offsets from the foe's feet, of which one is drawn for each shot. They are mirrored at random.</summary>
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
