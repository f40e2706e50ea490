namespace Game.Battle;

/// <summary>Settings of <see cref="FoeCounter4Skill"/>.</summary>
public sealed partial class FoeCounter4Config : FoeVolleyCounterConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    /// <summary>Offsets from the foe's feet, of which one is drawn for each shot. They are mirrored at random.</summary>
    [Read] public List<Vector2> pos { get; private set; } = [];

    [Read] public DotConfig? dot { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => bulletConfig = parameters.bulletValue("bullet");
}
