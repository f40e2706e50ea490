namespace Game.Battle;

/// <summary>Heals the hero after each wave.</summary>
public sealed class BookSkill22 : BookSkill
{
    public override void BattleObject_waveOverEvent()
    {
        var health = Math.Truncate(bookData.finalRate * heroData.maxHealth);
        if (health != 0)
            hero.cure(health);
    }
}
