namespace Game.Battle;

/// <summary>Health, attack and defence of a foe's body.</summary>
public sealed partial class FoeBasicPropertyConfig : NSConfigObject
{
    [Read] public double health { get; private set; }

    [Read] public double attack { get; private set; }

    [Read] public double defense { get; private set; } = 1;
}
