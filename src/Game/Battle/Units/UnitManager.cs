using EducationUI;

namespace Game.Battle;

/// <summary>
/// Creates all units of the battle, updates them in each frame, and removes those that are marked. Units stay in their group's
/// list from their creation until they are deleted, even while they are in a stack.
/// </summary>
public sealed partial class UnitManager
{
    private int unitId;

    public UnitManager()
    {
        UnitIgnoreLayer.IgnoreLayer();
        for (var group = 0; group < UnitGroup.Max; group++)
        {
            units[group] = [];
            unitStacks[group] = new UnitStackObject(UnitGroup.StackConfigs[group]);
        }
    }

    public EducationNode mainNode { get; set; } = null!;

    /// <summary>The node to which the units are added.</summary>
    public BattleContainer container { get; set; } = null!;

    /// <summary>The units by <see cref="UnitGroup"/>, in the order of their creation.</summary>
    public ExtendList<Unit>[] units { get; } = new ExtendList<Unit>[UnitGroup.Max];

    public float timeScale { get; set; } = 1;

    public Unit[] heroes => units[UnitGroup.Hero].Array;

    public Unit[] enemies => units[UnitGroup.Foe].Array;

    public Unit[] heroBullets => units[UnitGroup.HeroBullet].Array;

    public bool checkActiveEnemyBullet => enemyBulletCount > 0;

    public int enemyCount => Foe.SupportStack
        ? foeStacks.Values.Sum(static looks => looks.Values.Sum(static stack => stack.count))
        : CountActive(UnitGroup.Foe);

    public int enemyBulletCount => Bullet.FoeSupportStack
        ? foeBulletStacks.Values.Sum(static stack => stack.count)
        : CountActive(UnitGroup.FoeBullet);

    public int getUnitId() => ++unitId;

    public void stop()
    {
        deleteAllUnits();
        mainNode = null!;
    }

    public void update(float dt) => Run(static (unit, dt) => unit.update(dt), dt * timeScale);

    public void midUpdate(float dt) => Run(static (unit, dt) => unit.midUpdate(dt), dt * timeScale);

    /// <summary>Runs before each physics step.</summary>
    public void fixedUpdate(float dt) => Run(static (unit, dt) => unit.fixedUpdate(dt), dt);

    public void lateUpdate(float dt)
    {
        Run(static (unit, dt) => unit.lateUpdate(dt), dt * timeScale);
        foreach (var group in units)
            TakeAwayMarked(group);
    }

    /// <summary>The units in the field, as they are when the enumeration begins.</summary>
    public ActiveUnits activeUnits(int group) => new(units[group].Array);

    public ActiveUnits activeHeroes() => activeUnits(UnitGroup.Hero);

    public ActiveUnits activeEnemies() => activeUnits(UnitGroup.Foe);

    public ActiveUnits activeHeroBullets() => activeUnits(UnitGroup.HeroBullet);

    /// <summary>Removes the units of a group from the field.</summary>
    public void pushUnits(int group)
    {
        foreach (var unit in units[group].Array)
            unit.push();
    }

    public void deleteAllUnits()
    {
        for (var group = UnitGroup.Max - 1; group >= 0; group--)
            deleteUnits(group);
    }

    /// <summary>Deletes the units of a group at once. Must not be called from a unit's own update.</summary>
    public void deleteUnits(int group, Unit? excludeUnit = null)
    {
        foreach (var unit in units[group].Array)
        {
            if (unit == excludeUnit)
                continue;

            Guarded(static (unit, _) => unit.deleteNow(), unit, 0);
            units[group].Remove(unit);
        }
    }

    /// <summary>Marks the units of a group for removal at the end of the frame.</summary>
    public void deleteUnitsByDirty(int group, Unit? excludeUnit = null)
    {
        foreach (var unit in units[group].Array)
        {
            if (unit != excludeUnit)
                unit.deleteDirty();
        }
    }

    public void pauseAllUnits()
    {
        for (var group = UnitGroup.Max - 1; group >= 0; group--)
        {
            foreach (var unit in units[group].Array)
                unit.pause();
        }
    }

    public void resumeAllUnits()
    {
        for (var group = UnitGroup.Max - 1; group >= 0; group--)
        {
            foreach (var unit in units[group].Array)
                unit.resume();
        }
    }

    private void Run(Action<Unit, float> step, float dt)
    {
        foreach (var group in units)
        {
            foreach (var unit in group.Array)
                Guarded(step, unit, dt);
        }
    }

    /// <summary>
    /// Removes a unit whose update fails, so that the battle goes on. Only units that every battle needs are kept.
    /// </summary>
    private static void Guarded(Action<Unit, float> step, Unit unit, float dt)
    {
        try
        {
            step(unit, dt);
        }
        catch (Exception exception)
        {
            BattleFaults.Report($"unit {unit.GetType().Name}", exception);
            if (unit.group is not (UnitGroup.Hero or UnitGroup.Room or UnitGroup.Edge))
                unit.deleteDirty();
        }
    }

    private static void TakeAwayMarked(ExtendList<Unit> group)
    {
        var anyDeleted = false;
        foreach (var unit in group.Array)
        {
            if (unit.pushLater)
                Guarded(static (unit, _) => unit.push(), unit, 0);
            if (!unit.deleteLater)
                continue;

            Guarded(static (unit, _) => unit.deleteNow(), unit, 0);
            anyDeleted = true;
        }

        if (anyDeleted)
            group.RemoveAll(static unit => unit.deleteLater);
    }

    private int CountActive(int group)
    {
        var count = 0;
        foreach (var unit in units[group].list)
            count += unit.enable ? 1 : 0;
        return count;
    }
}
