namespace Game.Battle;

/// <summary>Strikes while it runs ahead; all of its way is marked.</summary>
public class FoeDashAttack4 : FoeAttack
{
    public override void runWarningAction()
    {
        if (config.warningTime > 0)
            WarnAhead(Capped(config.warningTime), attackRange + config.moveTime * config.speed);
    }
}
