namespace Game.Battle;

/// <summary>The time before the hero may change his weapon again.</summary>
public sealed class HeroToggleConfig : NSConfigObject
{
    /// <summary>The number of strikes that must hit until then.</summary>
    public int cooldown { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        cooldown = parameters.intValue("cooldown");
    }
}
