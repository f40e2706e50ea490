namespace Game.Battle;

/// <summary>The junior who backs the hero up: each of his attacks takes the next of <c>atkNames</c>.</summary>
public sealed class Npc100Attack : FoeAttack
{
    public override void playAttackAnime()
    {
        stopHurtMixAnime();
        Clock.Start(enemy.playAnime(config.atkNames.Cycled(enemyData.attackCount, enemy.attackAnime(config)), false));
    }
}
