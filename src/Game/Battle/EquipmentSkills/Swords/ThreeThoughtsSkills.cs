namespace Game.Battle;

/// <summary>A series of bullets, each under the foe who is nearest at that moment.</summary>
public sealed class EquipmentSkill23001 : EquipmentSkillByMore
{
    public override void triggerEffect() =>
        unitMgr.createHeroBullet(
            ShotAt(hero.findNearestTarget(HiddenToo)?.groundCenter ?? hero.footCenter + new Vector2(2 * Facing, 0)));
}

/// <summary>A series of bullets from above the hero's head at the nearest foe.</summary>
public sealed class EquipmentSkill23002 : EquipmentSkillByMore
{
    public override void triggerEffect() =>
        unitMgr.createHeroBullet(
            ShotTowards(hero.getHeadXY(hero.parent!) + new Vector2(0, 2), hero.findNearestTarget(HiddenToo), Facing));
}

/// <summary>Bursts the signs on every foe, and by chance several times. Only the end of the series removes the signs.</summary>
public sealed class EquipmentSkill23003 : EquipmentSkillByMore
{
    public override void triggerEffect()
    {
        if (_currentTriggerCount == 0 || getCCRandom01() < SkillConfig.probability)
            BurstSigns(SkillConfig.bulletConfig!, rate: 1, removeSign: false);
        if (_currentTriggerCount + 1 != skillIns.triggerCount)
            return;

        foreach (var unit in unitMgr.activeEnemies())
        {
            if (unit is HealthUnit { signObj.count: >= 1 and var signs } foe)
                foe.removeSign(signs);
        }
    }
}
