namespace Game.Battle;

/// <summary>What the foe does after so many hits.</summary>
public sealed partial class FoeMoveHurtConfig : NSConfigObject
{
    [Read] public int count { get; private set; }

    [Read] public string action { get; private set; } = FoeHurtAction.jump;
}
