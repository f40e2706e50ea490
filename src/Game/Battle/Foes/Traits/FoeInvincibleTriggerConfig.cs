namespace Game.Battle;

public sealed class FoeInvincibleTriggerConfig : NSConfigObject
{
    /// <summary>After so many hits.</summary>
    public int attackCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        attackCount = parameters.intValue("attackCount");
    }
}
