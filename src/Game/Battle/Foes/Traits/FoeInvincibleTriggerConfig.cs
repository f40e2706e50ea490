namespace Game.Battle;

public sealed class FoeInvincibleTriggerConfig : NSConfigObject
{
    /// <summary>Number of hits after which the foe becomes invincible.</summary>
    public int attackCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        attackCount = parameters.intValue("attackCount");
    }
}
