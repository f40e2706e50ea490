namespace Game.Battle;

public sealed partial class FoeInvincibleTriggerConfig : NSConfigObject
{
    /// <summary>Number of hits after which the foe becomes invincible.</summary>
    [Read] public int attackCount { get; private set; }
}
