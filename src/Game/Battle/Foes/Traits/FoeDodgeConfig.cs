namespace Game.Battle;

/// <summary>Settings of <see cref="FoeDodgeSkill"/>.</summary>
public sealed partial class FoeDodgeConfig : NSConfigObject
{
    [Read] public float rate { get; private set; }
}
