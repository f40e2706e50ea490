/*
 * Starting the ability lays out one launch point per shot and shuffles them. The updates then fire
 * from the next point each time the clock passes a twelfth of a second, and set normalOver once
 * the trigger count is reached.
 */
namespace Game.Battle;

/// <summary>A volley at the nearest foe, from a column of points above and behind the hero.</summary>
public sealed class EquipmentSkillAbility24013 : EquipmentSkillAbility
{
    private readonly PhaseClock clock = new() { Length = 1f / 12 };
    private readonly List<Vector2> _xys = [];
    private int _index;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        // At least one row is laid, because the modulo in enableUpdate would divide by zero on an
        // empty list. A count of 0 therefore still fires one shot.
        for (var row = 1; row <= Math.Max(skillIns.triggerCount, 1); row++)
            _xys.Add(hero.footCenter + new Vector2(-1.5f * Facing + FloatConvert.toCCRandomMINUS11(0.3f), 1 + hero.size.Y + row));
        _xys.shuffle();
    }

    public override void enableUpdate(float dt)
    {
        if (!clock.Passed(dt))
            return;

        clock.Elapsed = 0;
        var shot = ShotTowards(_xys[_index % _xys.Count], hero.findNearestTarget(HiddenToo), Facing);
        (shot.impactSa, shot.impactAni, shot.probability) =
            ("eft_impact_2", "impact2", (float)skillIns.instance.finalProbability);
        unitMgr.createHeroBullet(shot);
        normalOver = ++_index >= skillIns.triggerCount;
    }
}

public class EquipmentSkill24013 : EquipmentSkillStarting<EquipmentSkillAbility24013>;

public sealed class EquipmentSkill24014 : EquipmentSkill24013;
