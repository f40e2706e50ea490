namespace Game.Battle;

/// <summary>Messages between a foe and those whom it has summoned.</summary>
public enum FoeSummonMsg
{
    CanEnterMove = 0,
    EnterMove = 1,
    CanEnterAttack = 2,
    EnterAttack = 3,
    ExitAttack = 4,
}
