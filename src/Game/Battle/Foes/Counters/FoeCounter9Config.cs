namespace Game.Battle;

/// <summary>Settings of <see cref="FoeCounter9Skill"/>.</summary>
public sealed partial class FoeCounter9Config : FoeVolleyCounterConfig
{
    /// <summary>Seconds for which the marks glow before they explode.</summary>
    [Read] public float delay { get; private set; }

    public BulletConfig? bulletConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => bulletConfig = parameters.bulletValue("bullet");
}
