namespace Game.Battle;

/// <summary>Spreads a skill's shots over the foes: nobody gets a second one before all have had one.</summary>
public sealed class FoesInTurn
{
    private readonly HashSet<Unit> served = [];

    public void StartOver() => served.Clear();

    /// <summary>Fires the skill's bullet under the nearest foe whose turn it is. Does nothing without foes.</summary>
    public void ShootAtNext(EquipmentSkill skill)
    {
        var hero = skill.hero;
        var next = NearestUnserved(hero);
        if (next == null)
        {
            StartOver();
            next = NearestUnserved(hero);
        }

        if (next == null)
            return;

        served.Add(next);
        var shot = skill.createBulletInstance(skill.skillIns.config.bulletConfig!, next.groundCenter);
        shot.targetUnit = next;
        hero.createBullet(shot);
    }

    private Unit? NearestUnserved(Hero hero)
    {
        (Unit? Foe, float Distance) nearest = (null, float.MaxValue);
        foreach (var foe in hero.unitMgr.activeEnemies())
        {
            var distance = Vector2.Distance(foe.footCenter, hero.footCenter);
            if (distance < nearest.Distance && !served.Contains(foe))
                nearest = (foe, distance);
        }

        return nearest.Foe;
    }
}
