namespace Game.Battle;

/// <summary>Messages between a foe and those whom it has summoned.</summary>
public static class FoeSummonMsg
{
    public const int CanEnterMove = 0;
    public const int EnterMove = 1;
    public const int CanEnterAttack = 2;
    public const int EnterAttack = 3;
    public const int ExitAttack = 4;
}
