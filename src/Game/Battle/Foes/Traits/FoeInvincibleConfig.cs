namespace Game.Battle;

/// <summary>Makes the foe invincible for a while.</summary>
public sealed partial class FoeInvincibleConfig : NSConfigObject
{
    /// <summary>Seconds.</summary>
    [Read] public float duration { get; private set; }

    [Read] public FoeInvincibleTriggerConfig? trigger { get; private set; }
}
