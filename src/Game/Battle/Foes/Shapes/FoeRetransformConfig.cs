namespace Game.Battle;

/// <summary>What protects the foe while it goes back to an earlier stage.</summary>
public sealed class FoeRetransformConfig : NSConfigObject
{
    public bool disableHitFly { get; private set; }

    public bool invincible { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        disableHitFly = parameters.boolValue("disableHitFly", true);
        invincible = parameters.boolValue("invincible");
    }
}
