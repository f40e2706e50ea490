namespace Game.Battle;

/// <summary>
/// Hits from inside a danger mark leave signs: more of them the more often the hero has crossed that mark's border.
/// </summary>
public sealed class EquipmentAbility217 : EquipmentAbility
{
    private readonly PhaseClock clock = new() { Length = 0.1f };

    /// <summary>The danger marks that the hero has entered.</summary>
    public List<EquipmentAbility217Obj> objs { get; } = [];

    public override void update(float dt)
    {
        base.update(dt);
        if (!clock.Passed(dt))
            return;

        clock.Elapsed = 0;
        battleObject.inWarningArea(hero, all: true, inAction, outAction);
        objs.RemoveAll(static mark => mark.areaObj.unit == null);
    }

    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        if (objs.Count > 0 && ps.targetUnit is Foe { group: UnitGroup.Foe } foe && objs.Sum(SignsFor) is > 0 and var signs)
            hero.addSignToUnit(foe, signs);
    }

    public void inAction(WarningAreaObject area)
    {
        if (Find(area) is { } mark)
            mark.MoveTo(EquipmentAbility217Obj.In);
        else
            objs.Add(new EquipmentAbility217Obj(area));
    }

    public void outAction(WarningAreaObject area) => Find(area)?.MoveTo(EquipmentAbility217Obj.Out);

    private EquipmentAbility217Obj? Find(WarningAreaObject area) => objs.Find(mark => mark.areaObj == area);

    private int SignsFor(EquipmentAbility217Obj mark) =>
        mark.status == EquipmentAbility217Obj.In && Config.countList.FindLastIndex(least => least <= mark.count) is >= 0 and var tier
            ? (int)Config.count1List.ElementAtOrDefault(tier) + ability.signCountBySmith
            : 0;
}

/// <summary>
/// Whether the hero is inside a danger mark, and how often he has crossed its border since he first entered it.
/// </summary>
public sealed class EquipmentAbility217Obj(WarningAreaObject area)
{
    public const int In = 0;
    public const int Out = 1;

    public WarningAreaObject areaObj { get; } = area;

    public int status { get; private set; }

    public int count { get; private set; }

    public void MoveTo(int side)
    {
        if (status != side)
            (status, count) = (side, count + 1);
    }
}
