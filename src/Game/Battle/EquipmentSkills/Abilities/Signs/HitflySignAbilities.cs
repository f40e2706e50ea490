namespace Game.Battle;

/// <summary>Foes who are thrown into the air may get signs.</summary>
public sealed class EquipmentAbility201 : EquipmentAbility
{
    public override void triggerEnemyHitflyAction(ESkillEffectParameters ps)
    {
        if (ps.hitflyEnemys.Count == 0 || !Chance(Config.rate))
            return;

        foreach (var foe in ps.hitflyEnemys)
            hero.addSignToUnit(foe, ability.finalSignCount);
        triggerEffectDisplay();
    }
}

/// <summary>Each foe who is thrown into the air gets a random number of signs.</summary>
public sealed class EquipmentAbility202 : EquipmentAbility
{
    public override void triggerEnemyHitflyAction(ESkillEffectParameters ps)
    {
        if (ps.hitflyEnemys.Count == 0)
            return;

        foreach (var foe in ps.hitflyEnemys)
            hero.addSignToUnit(foe, IC.GetRandom(Config.minCount, Config.maxCount));
        triggerEffectDisplay();
    }
}
