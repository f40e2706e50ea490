namespace Game.Battle;

/// <summary>Swoops from beside the hero, each with a wind-up and a mark of its own.</summary>
public class Foe24Attack1 : Foe24Attack6
{
    public override void runStayOverAction() => status = attackCountOver ? FoeAttackStatus.Over : FoeAttackStatus.Prepare;
}
