namespace Game.Battle;

/// <summary>A place to remember a set of equipment.</summary>
public sealed class HeroSuitSettingConfig : NSConfigObject
{
    /// <summary>Until the player gives it another one.</summary>
    public string? name { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        name = parameters.stringValue("name", null);
    }
}
