/*
 * Lists the held chips in groups and merges all full sets at once. Change events only set
 * hasChanged; a check in every frame then calls reloadList, which takes new groups from HeldChips
 * and refills the list if the kinds differ.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>
/// All chips that the player holds, by the kind of weapon that they go with, and a button that merges every full set.
/// </summary>
public partial class EquipChipNode
{
    private EducationNode educationNode = null!;
    private List<(string Title, IEnumerable<ChipStack> Stacks)> groups = [];
    private bool hasChanged;

    private EducationData educationData => educationNode.mainData;

    private IEnumerable<ChipStack> Listed => groups.SelectMany(static group => group.Stacks);

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        descLabel.Text = LocalizedUtils.StringForKey("通过装备试炼/达叔商店,获得碎片合成装备!");
        var dailyTasks = educationData.unlockSystemDataRoot.dailyTaskData;
        emptyLabel.Text = dailyTasks.isUnlock
            ? LocalizedUtils.StringForKey("还没有获得任何碎片\n去达叔商店多看看吧")
            : LocalizedUtils.Format("还没有获得任何碎片\n通过第{0}关后，每日任务会给", dailyTasks.config.stage);
        mergeBtn.Clicked.Add(mergeBtnEvent);

        Scope.Listen(educationData, it => it.changeResourceEvent += id => hasChanged |= EquipmentChip.Objs.ContainsKey(id));
        foreach (var kind in educationData.equipmentDataRoot.dataList)
            Scope.Listen(kind, it => it.chipCountChangeEvent += _ => hasChanged = true);
        // Many changes within one frame lead to a single reload. It also means that groups is not
        // replaced while mergeBtnEvent is still walking through it.
        Scope.EveryFrame(_ =>
        {
            if (hasChanged)
                reloadList();
        });
        // Emptying the groups makes the comparison in reloadList see any held chips as new, so the
        // cells are filled for this educationNode.
        groups = [];
        reloadList();
    }

    /// <summary>Refills the list only when a kind of chips has come or gone; each cell follows its own count.</summary>
    private void reloadList()
    {
        hasChanged = false;
        // Badge keys name the kind and not the count: going from 44 chips to 24 leaves the keys
        // equal, while going from 20 to 0 removes one and refills the list.
        var before = Listed.Select(static stack => stack.BadgeKey).ToList();
        groups = HeldChips();
        if (!Listed.Select(static stack => stack.BadgeKey).SequenceEqual(before))
            list.FillShelves(
                EquipChipTitleLabel.URL, groups, (EquipChipCellNode cell, ChipStack stack) => cell.reload(educationNode, stack));
        isEmpty.SelectedIndex = Listed.Any() ? 0 : 1;
        canMergePage.SelectedIndex = Listed.Any(static stack => stack.IsFull) ? 1 : 0;
    }

    private List<(string, IEnumerable<ChipStack>)> HeldChips()
    {
        var ofResources = EquipmentChip.Objs.Values.OrderBy(static chip => chip.resourceType)
            .Select(chip => new ResourceChipStack(educationData, chip)).Where(static stack => stack.Count > 0);
        // False sorts before true, so within a quality weapons come before gear, and equipment
        // without a suit goes last. The lookup gives an empty sequence for a category without
        // chips, and FillShelves then leaves out its title.
        var ofEquipment = (
            from kind in educationData.equipmentDataRoot.dataList
            where kind.chipCnt > 0
            orderby kind.config.quality.id, !kind.config.isWeapon, kind.suitData?.id ?? int.MaxValue, kind.id
            select kind).ToLookup(static kind =>
                kind.config.showWeaponCategory, ChipStack (kind) => new EquipmentChipStack(educationData, kind));

        List<ChipStack> common = [.. ofResources, .. ofEquipment[WeaponCategory.Common]];
        return
        [
            (LocalizedUtils.StringForKey("通用装备碎片"), common),
            .. WeaponCategory.AllByWQ.Select(id => (LocalizedUtils.Format("{0}装备碎片", WeaponCategory.GetNameById(id)), ofEquipment[id])),
        ];
    }

    private void mergeBtnEvent()
    {
        // Chip resources are merged first, since false sorts before true. Stacks without a full
        // set add nothing to the result.
        SimpleRewardListConfig result =
            [.. Listed.OrderBy(static stack => stack is EquipmentChipStack).SelectMany(static stack => stack.Merge(all: true))];
        reloadList();
        if (result.count > 0)
            PopupManager.Instance.ShowWindow(new RewardWindow(result));
    }
}
