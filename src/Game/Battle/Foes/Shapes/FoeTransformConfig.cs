namespace Game.Battle;

/// <summary>What protects the foe while it goes on to its next stage.</summary>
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
