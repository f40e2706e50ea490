namespace Game.Battle;

/// <summary>The hero, the targets of foes, and the danger marks.</summary>
public sealed partial class BattleObject
{
    /// <summary>The height of the ground on which bullets fall.</summary>
    public const float groundY = -7;

    private const float HeroMargin = 0.8f;

    /// <summary>The groups that are removed at the end of a battle.</summary>
    private static readonly int[] FightingGroups =
        [UnitGroup.HeroBullet, UnitGroup.Foe, UnitGroup.FoeBullet, UnitGroup.Npc, UnitGroup.NpcBullet];

    /// <summary>The player's hero. He exists from the first battle on.</summary>
    public Hero hero { get; set; } = null!;

    public HeroIns heroIns { get; set; } = null!;

    /// <summary>The area in which the hero may stand.</summary>
    public Rect heroMoveRect { get; set; }

    /// <summary>Whether the hero is kept from attacking.</summary>
    public bool disbaleAttack { get; set; }

    /// <summary>The units that foes attack: the hero, and what his skills put beside him.</summary>
    public ExtendList<HealthUnit> foeTargets { get; private set; } = [];

    /// <summary>The number of foes who have died or left.</summary>
    public int foeDeathCount { get; private set; }

    public int hurtId { get; private set; }

    /// <summary>The danger marks: areas where attacks are about to strike.</summary>
    public ExtendList<WarningAreaObject> warningAreaObjs { get; set; } = [];

    /// <summary>Whether a run may offer this technique to the hero.</summary>
    public bool canLearnTech(TechData? techData) =>
        techData != null && (hero.getTechIns(techData.id) == null || !techData.isMaxLevel) && techData.config.WorksFor(this);

    public void addFoeTarget(HealthUnit u)
    {
        if (!foeTargets.Contains(u))
            foeTargets.Add(u);
    }

    /// <summary>Adds to the number of foes that have come.</summary>
    public void addFoe(int cnt)
    {
        mainNode.battleUINode.waveNode.addFoe(cnt);
        stageObj.CountMoreFoes(cnt);
    }

    /// <param name="statCount">Whether the foe counts for the stage.</param>
    public void foeDeath(Foe enemy, bool statCount)
    {
        mainNode.battleUINode.waveNode.killFoe(statCount);
        hero.killEnemy(enemy);
        foeDeathCount++;
        enemyDeadEvent?.Invoke(enemy, LeaveBattleType.Death);
        TapticEngine.TriggerLight();
    }

    public void foeLeave(Foe enemy, bool statCount)
    {
        if (enemy.group != UnitGroup.Foe)
            return;

        mainNode.battleUINode.waveNode.killFoe(statCount);
        foeDeathCount++;
        enemyDeadEvent?.Invoke(enemy, LeaveBattleType.Leave);
    }

    /// <summary>A number for a new strike, so that nobody is hit by it twice.</summary>
    public int getHurtId() => ++hurtId;

    public void resetHurtId() => hurtId = 0;

    /// <param name="rangeType">One of <see cref="FoeRangeType"/>.</param>
    /// <param name="followVec">The place for <see cref="UnitWarningFollowType.Position"/>.</param>
    /// <param name="sourceUnitGroup">The group that the strike will not hit.</param>
    public WarningAreaObject addWarningArea(
        Unit unit, int rangeType, float range, UnitWarningFollowType followType, Vector2 followVec, int sourceUnitGroup = UnitGroup.Foe)
    {
        var area = new WarningAreaObject
        {
            unit = unit,
            rangeType = rangeType,
            range = range,
            followType = followType,
            followVec = followVec,
            sourceUnitGroup = sourceUnitGroup,
        };
        warningAreaObjs.Add(area);
        area.start();
        return area;
    }

    public void removeWarningArea(WarningAreaObject obj)
    {
        obj.stop();
        warningAreaObjs.Remove(obj);
    }

    /// <summary>Whether a unit stands in a danger mark.</summary>
    /// <param name="all">Whether to check the other marks too after the first hit.</param>
    /// <param name="inAction">Called with each mark that the unit is in.</param>
    /// <param name="outAction">Called with each mark that it is not in.</param>
    public bool inWarningArea(
        HealthUnit unit, bool all = false, Action<WarningAreaObject>? inAction = null, Action<WarningAreaObject>? outAction = null)
    {
        var found = false;
        foreach (var area in warningAreaObjs.Array)
        {
            if (area.sourceUnitGroup == unit.group)
                continue;

            if (!area.inWarningArea(unit))
            {
                outAction?.Invoke(area);
                continue;
            }

            if (!all)
                return true;

            inAction?.Invoke(area);
            found = true;
        }

        return found;
    }

    /// <summary>Whether a unit would be in a danger mark at another place.</summary>
    public bool inWarningArea(HealthUnit unit, Vector2 targetPos, Vector2 size)
    {
        foreach (var area in warningAreaObjs.Array)
        {
            if (area.sourceUnitGroup != unit.group && area.inWarningArea(targetPos, size))
                return true;
        }

        return false;
    }

    /// <summary>Whether the way to a place leads through a danger mark.</summary>
    public bool intersectWarningArea(HealthUnit unit, Vector2 targetPos, Vector2 size)
    {
        foreach (var area in warningAreaObjs.Array)
        {
            if (area.sourceUnitGroup != unit.group && area.intersectWarningArea(unit.footCenter, targetPos, size))
                return true;
        }

        return false;
    }

    private void startHero()
    {
        disbaleAttack = false;
        warningAreaObjs = [];
        var field = edge!.moveRect;
        heroMoveRect = field with { X = field.X + HeroMargin, Width = field.Width - HeroMargin * 2 };
        heroIns = new HeroIns { data = mainData.heroData };
        hero = (Hero)unitMgr.createHero(heroIns);
        hero.footCenter = field.Center;
        mainNode.Follow = hero.node.tf;
        hero.addMoveRect(heroMoveRect);
        mainNode.battleUINode.reloadEquipmentSkills(hero);
    }

    private void updateHero(float dt)
    {
        foreach (var area in warningAreaObjs.Array)
            area.update(dt);
    }

    private void stopHero()
    {
        if (hero == null)
            return;

        mainNode.battleUINode.stopEquipmentSkills();
        hero.removeMoveRect(heroMoveRect);
        mainNode.Follow = null;
        mainNode.battleCamera?.Lean = Vector2.Zero;
        unitMgr.deleteUnits(UnitGroup.Hero);
        hero = null!;
        foreach (var area in warningAreaObjs.Array)
            area.stop();
        warningAreaObjs.Clear();
    }

    private void initFoe() => foeTargets = [];

    private void startFoe() => addFoeTarget(hero);

    private void updateFoe()
    {
        foreach (var target in foeTargets.Array)
        {
            if (target != hero && !target.active)
                foeTargets.Remove(target);
        }
    }

    private void stopFoe()
    {
        foreach (var target in foeTargets.Array)
        {
            if (target != hero)
                target.deleteDirty();
        }

        foeTargets.Clear();
    }
}
