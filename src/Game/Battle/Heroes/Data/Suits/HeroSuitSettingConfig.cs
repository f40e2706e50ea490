namespace Game.Battle;

/// <summary>A place where the player can store a loadout.</summary>
public sealed class HeroSuitSettingConfig : NSConfigObject
{
    /// <summary>The name until the player chooses another.</summary>
    public string? name { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        name = parameters.stringValue("name", null);
    }
}
