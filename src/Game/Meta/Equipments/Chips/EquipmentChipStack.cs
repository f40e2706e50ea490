/*
 * Presents the chips of one equipment as a ChipStack. It holds no count of its own: each property
 * reads the equipment's data anew, and viewing and merging go to the hub, which changes and saves
 * that data.
 */
namespace Game.Meta;

/// <summary>Chips that make one certain equipment.</summary>
public sealed class EquipmentChipStack(EducationData hub, EquipmentData kind) : ChipStack
{
    public override string Name => kind.chipName;

    public override string Desc => LocalizedUtils.Format("花费{0}个碎片\n可合成{1}", Need, kind.name);

    public override int Count => kind.chipCnt;

    public override int Need => kind.config.chip;

    public override string BadgeKey => RedPointKey.equipmentChip + kind.id;

    public override void ShowOn(CommonUI.WeaponIconNode icon) => icon.reload(kind);

    public override void Bind(Scope scope, Action show)
    {
        scope.Listen(kind, it => it.chipCountChangeEvent += _ => show());
        // The event reports only later changes, so the first showing is done here.
        show();
    }

    public override void View() => hub.viewEquipChip(kind);

    public override SimpleRewardListConfig Merge(bool all)
    {
        var made = all ? hub.addEquipmentInstancesByChip(kind) : hub.addEquipmentInstanceByChip(kind) is { } one ? [one] : null;
        // Each piece gets its own entry with count 1, because rewardInstance holds a single
        // instance; no pieces give an empty list.
        return [.. (made ?? []).Select(piece => new SimpleRewardConfig(SimpleRewardType.Equipment, kind.id, 1) { rewardInstance = piece })];
    }

    public override void TellShortage(EducationUI.EducationNode main) =>
        Toast.Show("{0}不足", Name);
}
