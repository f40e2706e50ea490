namespace Game.Battle;

/// <summary>After how many hits the foe reacts, and how often it does so at most.</summary>
public sealed partial class FoeEscapeHurtConfig : NSConfigObject
{
    [Read] public int count { get; private set; }

    [Read] public int max { get; private set; }
}
