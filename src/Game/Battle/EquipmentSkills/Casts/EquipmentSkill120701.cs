/*
 * Overrides only the choice of target; the inherited updateCurrTargetVec calls it and aims at the
 * result.
 */
namespace Game.Battle;

/// <summary>Every cast aims at a random foe.</summary>
public class EquipmentSkill120701 : EquipmentSkill120501
{
    private readonly List<Foe> eligible = [];

    /// <summary>
    /// Foes that are not assailable or have isGroupCtrl set are left out. Returns null when none
    /// remains, before an index is drawn.
    /// </summary>
    protected override Foe? FindTarget()
    {
        eligible.Clear();
        foreach (var unit in unitMgr.activeEnemies())
        {
            if (unit is Foe { assailable: true, ins.isGroupCtrl: false } foe)
                eligible.Add(foe);
        }

        return eligible.Count == 0 ? null : eligible[IntConvert.toCCRandomIndex(eligible.Count)];
    }
}

public sealed class EquipmentSkill120702 : EquipmentSkill120701;

public sealed class EquipmentSkill120703 : EquipmentSkill120701;
