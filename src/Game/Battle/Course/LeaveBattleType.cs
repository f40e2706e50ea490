namespace Game.Battle;

/// <summary>How a foe left the battle.</summary>
public enum LeaveBattleType
{
    Death = 1,
    Leave = 2,
    Suicide = 3,
    Hurt = 4,
}
