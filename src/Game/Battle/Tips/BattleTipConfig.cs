namespace Game.Battle;

/// <summary>A hint for a player who has lost.</summary>
public sealed partial class BattleTipConfig : NSConfigObject
{
    public string desc { get; private set; } = "";

    /// <summary>The stage that a player must have reached to see the hint.</summary>
    [Read] public int stage { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        desc = LocalizedUtils.StringForKey(parameters.stringValue("desc", ""));
}
