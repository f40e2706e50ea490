namespace Game.Battle;

/// <summary>While the foe changes back.</summary>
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
