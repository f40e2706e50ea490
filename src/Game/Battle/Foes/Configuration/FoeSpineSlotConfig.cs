namespace Game.Battle;

/// <summary>A slot of the skeleton, and what it holds.</summary>
public sealed class FoeSpineSlotConfig : NSConfigObject
{
    public string? slot { get; private set; }

    public string? attachment { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        slot = parameters.stringValue("slot", null);
        attachment = parameters.stringValue("attachment", null);
    }
}
