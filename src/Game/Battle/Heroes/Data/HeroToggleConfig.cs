namespace Game.Battle;

/// <summary>How soon the hero may change his weapon again.</summary>
public sealed class HeroToggleConfig : NSConfigObject
{
    /// <summary>Strikes that land.</summary>
    public int cooldown { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        cooldown = parameters.intValue("cooldown");
    }
}
