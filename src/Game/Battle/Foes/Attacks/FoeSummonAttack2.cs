namespace Game.Battle;

/// <summary>The foe winds up as for a blow, and calls for company with each strike.</summary>
public class FoeSummonAttack2 : FoeAttack
{
    public override void eventAtkTrigger()
    {
        enemyData.addCooldownIndex();
        Summon(config.summon);
    }
}
