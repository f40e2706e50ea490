namespace Game.Battle;

/// <summary>What protects the foe while it goes back to an earlier stage.</summary>
public sealed partial class FoeRetransformConfig : NSConfigObject
{
    [Read] public bool disableHitFly { get; private set; } = true;

    [Read] public bool invincible { get; private set; }
}
