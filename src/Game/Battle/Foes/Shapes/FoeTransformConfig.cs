namespace Game.Battle;

/// <summary>While the foe changes.</summary>
public sealed class FoeTransformConfig : NSConfigObject
{
    public bool hide { get; private set; }

    public bool disableHitFly { get; private set; }

    public bool invincible { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        hide = parameters.boolValue("hide");
        disableHitFly = parameters.boolValue("disableHitFly", true);
        invincible = parameters.boolValue("invincible", true);
    }
}
