namespace Game.Battle;

/// <summary>Settings of <see cref="FoeCounter8Skill"/>.</summary>
public sealed partial class FoeCounter8Config : FoeVolleyCounterConfig
{
    /// <summary>Seconds between two marks.</summary>
    [Read] public float signInterval { get; private set; }

    /// <summary>The target gets no further mark when it carries this many.</summary>
    [Read] public int signCount { get; private set; }

    public BulletConfig? bulletConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => bulletConfig = parameters.bulletValue("bullet");
}
