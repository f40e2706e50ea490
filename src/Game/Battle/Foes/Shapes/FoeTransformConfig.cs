namespace Game.Battle;

/// <summary>What protects the foe while it goes on to its next stage.</summary>
public sealed partial class FoeTransformConfig : NSConfigObject
{
    [Read] public bool hide { get; private set; }

    [Read] public bool disableHitFly { get; private set; } = true;

    [Read] public bool invincible { get; private set; } = true;
}
