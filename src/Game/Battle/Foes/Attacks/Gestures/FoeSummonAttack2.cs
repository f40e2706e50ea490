namespace Game.Battle;

/// <summary>The foe winds up as for a strike, and summons others with each strike.</summary>
public class FoeSummonAttack2 : FoeAttack
{
    public override void eventAtkTrigger()
    {
        enemyData.addCooldownIndex();
        Summon(config.summon);
    }
}
