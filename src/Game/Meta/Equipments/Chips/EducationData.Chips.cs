/*
 * Turns chips into equipment and keeps their seen state and red point. The two chest methods meet
 * in OpenChestsOfChips and the two for an EquipmentData in MakeOfChips; both helpers take the
 * chips first, then give the goods and report the sets through CountMade. The overload for a
 * resource id makes a piece directly, without a chest. When a count changes, ChipBadges calls the
 * reload methods, which raise showChipMergeRedPoint, one flag shared by chips of both sorts;
 * checkChipMergeRedPoint lowers it.
 */
namespace Game.State;

/// <summary>
/// Chips of one certain equipment make that equipment. Chip resources make a chest with a random piece of their kind.
/// </summary>
partial class EducationData
{
    /// <summary>Makes one chest; null if there are too few chips.</summary>
    public SimpleRewardListConfig? addEquipmentChestByChip(EquipmentChip chipData) => OpenChestsOfChips(chipData, 1);

    /// <summary>Makes as many chests as the chips pay for; null if they pay for none.</summary>
    public SimpleRewardListConfig? addEquipmentChestsByChip(EquipmentChip chipData) =>
        OpenChestsOfChips(chipData, (int)(resourceShowCount(chipData.resourceType) / chipData.chip));

    public EquipmentInstance? addEquipmentInstanceByChip(EquipmentData equipmentData) =>
        equipmentData.checkChipEnough() ? MakeOfChips(equipmentData, 1)?.FirstOrDefault() : null;

    /// <summary>
    /// Spends every whole set and keeps the rest: at 20 chips a set, 44 chips make 44 / 20 = 2
    /// pieces and 4 chips stay. The test for chip &gt; 0 keeps the division from failing on
    /// equipment that has no set size.
    /// </summary>
    public List<EquipmentInstance>? addEquipmentInstancesByChip(EquipmentData equipmentData) =>
        equipmentData.checkChipEnough() && equipmentData.config.chip > 0
            ? MakeOfChips(equipmentData, equipmentData.chipCnt / equipmentData.config.chip)
            : null;

    /// <summary>Makes a random piece that fits the chip's kind and stars; null if there are too few chips.</summary>
    public EquipmentInstance? addEquipmentInstanceByChip(int resourceType)
    {
        if (!EquipmentChip.Objs.TryGetValue(resourceType, out var chip) || resourceCount(resourceType) < chip.chip)
            return null;
        // The piece is chosen before anything is spent, so when no equipment fits, the chips stay.
        if (equipmentDataRoot.dataList.FindAll(data => chip.Fits(data.config)).getRandomOne() is not { } chosen)
            return null;

        var made = addEquipmentInstance(chosen.id, RewardChannel.EquipChipMerge);
        costResource(resourceType, chip.chip, null);
        return made;
    }

    /// <summary>
    /// The cast drops any fraction: 2.9 adds 2 chips.
    /// </summary>
    public void addEquipmentChip(int id, double count) => ChangeEquipmentChips(id, data => data.addChip((int)count));

    public void removeEquipmentChip(int id, double count) => ChangeEquipmentChips(id, data => data.removeChip((int)count));

    public bool hasChipCanMerge() =>
        EquipmentChip.Objs.Keys.Any(canMergeResourceChip) || equipmentDataRoot.dataList.Exists(static data => data.checkChipEnough());

    /// <summary>
    /// False for a resource that is no chip, which matters because the red point check below is
    /// called for resources of every sort.
    /// </summary>
    public bool canMergeResourceChip(int resourceType) =>
        EquipmentChip.Objs.TryGetValue(resourceType, out var chip) && resourceShowCount(resourceType) >= chip.chip;

    public void reloadChipMergeRedPointByResource(int resourceType, double prevCount, double newCount)
    {
        // Only a rise counts, so spending chips never raises the red point, even if a full set is
        // left. A rise above a full set raises it again: with 40 to a set, going from 41 to 45 is
        // enough.
        if (newCount > prevCount && canMergeResourceChip(resourceType))
            ShowChipMergeRedPoint(true);
    }

    public void reloadChipMergeRedPointByEquip(EquipmentData? equipData, int prevCount, int newCount)
    {
        if (newCount > prevCount && equipData?.checkChipEnough() == true)
            ShowChipMergeRedPoint(true);
    }

    /// <summary>Clears the red point of the chips.</summary>
    public void checkChipMergeRedPoint()
    {
        // Without this test each look at the chip page would save the equipment again, even with
        // the flag already down.
        if (equipmentDataRoot.showChipMergeRedPoint)
            ShowChipMergeRedPoint(false);
    }

    /// <summary>Marks the chips of all kinds as seen.</summary>
    public void viewChip()
    {
        // Count and not Any: viewChip changes the data it is called on, and Any would stop at the
        // first that reports a change and leave the others unseen.
        if (ResourceDataHandler.Instance.dataRoot.chipResourceList.Count(static data => data.viewChip()) > 0)
            addCacheData(ResourceModule);
        SaveIf(equipmentDataRoot.dataList.Count(static data => data.viewChip()) > 0, saveEquipment);
    }

    public void viewEquipChip(EquipmentData equipmentData) => SaveIf(equipmentData.viewChip(), saveEquipment);

    public void viewResourceChip(int type)
    {
        if (resourceData(type)?.viewChip() == true)
            addCacheData(ResourceModule);
    }

    private SimpleRewardListConfig? OpenChestsOfChips(EquipmentChip chipData, int chests)
    {
        // Chests below 1 is the normal case when the division in addEquipmentChestsByChip comes to
        // 0: 25 chips at 30 a chest.
        if (chests < 1 || resourceShowCount(chipData.resourceType) < chests * chipData.chip)
            return null;

        costResource(chipData.resourceType, chests * chipData.chip, null);
        var reward = instantiateReward([new SimpleRewardConfig(SimpleRewardType.Chest, chipData.chestId, chests)]);
        claimReward(reward, RewardChannel.RandomEquipChipMerge);
        CountMade(chests, chipData.quality, chipData.type == EquipmentChip.Weapon);
        return reward;
    }

    /// <summary>
    /// Does not check the count itself; the callers must have made sure that the chips cover all
    /// the sets.
    /// </summary>
    private List<EquipmentInstance> MakeOfChips(EquipmentData data, int count)
    {
        data.removeChip(count * data.config.chip);
        var made = new List<EquipmentInstance>();
        for (var i = 0; i < count; i++)
        {
            if (addEquipmentInstance(data.id, RewardChannel.EquipChipMerge) is { } instance)
                made.Add(instance);
        }

        CountMade(count, data.config.quality.id, data.config.isWeapon);
        return made;
    }

    /// <summary>
    /// Every set counts once for all equipment and once more for either weapons or gear. Quality
    /// ids start at 0 for one star, so 1 is added to give the tasks the number of stars.
    /// </summary>
    private void CountMade(int count, int quality, bool weapon)
    {
        statSPHCZB(new TaskParameters(count) { quality = quality + 1 });
        if (weapon)
            statSPHCWQ(new TaskParameters(count) { quality = quality + 1 });
        else
            statSPHCFJ(new TaskParameters(count) { quality = quality + 1 });
    }

    /// <summary>
    /// Common path for adding and removing: it saves only after a change to known equipment, and an
    /// unknown id is logged without throwing.
    /// </summary>
    private void ChangeEquipmentChips(int id, Action<EquipmentData> change)
    {
        if (equipmentDataRoot.getData(id) is { } data)
        {
            change(data);
            saveEquipment();
        }
        else
        {
            Log.Error($"addEquipmentChip.not found equipmentData:{id}");
        }
    }

    private void ShowChipMergeRedPoint(bool show)
    {
        equipmentDataRoot.showChipMergeRedPoint = show;
        saveEquipment();
    }
}
