namespace Game.Battle;

/// <summary>The foe strikes while it runs ahead. Its whole way is marked.</summary>
public class FoeDashAttack4 : FoeAttack
{
    public override void runWarningAction()
    {
        if (config.warningTime > 0)
            WarnAhead(Capped(config.warningTime), attackRange + config.moveTime * config.speed);
    }
}
