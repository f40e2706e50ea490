namespace Game.Meta;

/// <summary>Marks the chips that make a full set, from the moment one fills until the player has looked at them.</summary>
public sealed class ChipBadges : BadgeWatcher
{
    protected override void Watch()
    {
        var root = educationData.equipmentDataRoot;
        Badge(RedPointKey.EquipManager, under: RedPointKey.EquipmentEduTabEquipTab);
        Badge(RedPointKey.chip, under: RedPointKey.EquipManager);
        Scope.Listen(educationData, it => it.changeResourceDetailEvent += it.reloadChipMergeRedPointByResource);

        // One handler for the whole event instead of one for each of about a hundred chips: gold changes with every defeated foe.
        var resourceRules = EquipmentChip.Objs.Keys.ToDictionary(static id => id, id =>
            Badge(RedPointKey.resourceChip + id, under: RedPointKey.chip)
                .Dot(() => root.showChipMergeRedPoint && educationData.canMergeResourceChip(id)));
        Scope.Listen(educationData, it => it.changeResourceEvent += id => resourceRules.GetValueOrDefault(id)?.Check());

        List<BadgeRule> rules = [.. resourceRules.Values];
        foreach (var kind in root.dataList)
        {
            rules.Add(Badge(RedPointKey.equipmentChip + kind.id, under: RedPointKey.chip)
                .Dot(() => root.showChipMergeRedPoint && kind.checkChipEnough())
                .On(kind, (it, rule) =>
                {
                    it.chipCountChangeDetailEvent += educationData.reloadChipMergeRedPointByEquip;
                    it.chipCountChangeDetailEvent += rule.Check;
                }));
        }

        Scope.Listen(root, it => it.chipMergeRedPointStatusChangeEvent += () => rules.ForEach(static rule => rule.Check()));
    }
}
