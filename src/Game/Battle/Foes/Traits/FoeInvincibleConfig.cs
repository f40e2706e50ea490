namespace Game.Battle;

/// <summary>Makes the foe invincible for a while.</summary>
public sealed class FoeInvincibleConfig : NSConfigObject
{
    /// <summary>Seconds.</summary>
    public float duration { get; private set; }

    public FoeInvincibleTriggerConfig? trigger { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        duration = parameters.floatValue("duration");
        trigger = parameters.objectIfThere<FoeInvincibleTriggerConfig>("trigger");
    }
}
