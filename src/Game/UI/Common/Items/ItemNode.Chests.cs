/*
 * Decides by category how a chest or a bucket looks in the cell: as a box with stars, as a picture
 * of chips, as an avatar or as a plain picture coloured by quality. Display calls reloadChest or
 * reloadBucket once the configuration is found. Both use Own for configured labels, ShowBox for
 * starred boxes and ShowThing as the last resort.
 */
using System.Globalization;

namespace CommonUI;

/// <summary>Chests and buckets in the cell. The stars show the quality of their contents.</summary>
public partial class ItemNode
{
    private void reloadChest(ChestConfig chestCfg, SimpleRewardConfig cfg)
    {
        var (category, name) = (chestCfg.category, LocalizedUtils.StringForKey(chestCfg.name ?? ""));
        var count = category.type == ChestCategoryType.Sticker ? ObjectConvert.toInt(cfg.count) : cfg.count;
        // A configured label takes precedence over the number. The invariant culture keeps the
        // decimal separator the same on every device.
        var countText = Own(chestCfg.countLabel) ?? count.ToString(CultureInfo.InvariantCulture);
        if (category.type is ChestCategoryType.Equipment or ChestCategoryType.Sticker)
        {
            var icon = ShowBox(category, chestCfg.quality, chestCfg.starLabel, name, countText);
            if (category.type == ChestCategoryType.Sticker)
                icon.page.SelectedIndex = 0;
        }
        else if (category.type == ChestCategoryType.Chip && ChipsIn(chestCfg) is { Count: > 0 } chips)
        {
            ShowChipChest(chips, name, countText);
        }
        else
        {
            // Also reached by a chip chest in which ChipsIn finds nothing. This branch shortens
            // cfg.count and does not use countText.
            ShowThing(category.icon ?? "", name, Short(cfg.count), ItemCellBack.WorthOf(chestCfg.quality));
        }
    }

    private void reloadBucket(BucketConfig cfg, int count)
    {
        var name = LocalizedUtils.StringForKey(cfg.name ?? "");
        // A count of 3 gives "自选x3"; a count of 1 or less leaves the number out.
        var picks = Own(cfg.countLabel) ?? (count > 1 ? LocalizedUtils.Format("自选x{0}", count) : LocalizedUtils.Format("自选"));
        if (cfg.category.type == BucketCategoryType.Equipment)
            ShowBox(cfg.category, cfg.quality, cfg.starLabel, name, picks);
        else if (cfg.category.type == BucketCategoryType.Avatar && cfg.rewardList.rewardList is [var first, ..]
            && educationData.playerData.avatars.TryGetValue(first.rewardId, out var avatar))
            reloadAvatar(avatar);
        else
            ShowThing(cfg.category.icon ?? "", name, picks, ItemCellBack.WorthOf(cfg.quality));
        nameLabel.Text = name; // a choice of portraits is not named after its first one
    }

    /// <summary>
    /// Gives null for an empty label so that callers can add their default with ??.
    /// </summary>
    private static string? Own(string? label) => string.IsNullOrEmpty(label) ? null : LocalizedUtils.StringForKey(label);

    /// <summary>
    /// The chips in the chest. The first one gives the picture: from the last pool of a kind of chips, or else the first chip that is
    /// named.
    /// </summary>
    private static List<EquipmentChip> ChipsIn(ChestConfig chest)
    {
        // An unknown or missing rewardType yields the default id, which the ContainsKey filter
        // below removes unless it is a chip.
        var ofKinds = chest.poolList.Where(static pool => pool.type == ChestPoolType.EquipmentChip)
            .Select(static pool => Resource.Ids.GetValueOrDefault(pool.rewardType ?? ""));
        var named = chest.poolList.Where(static pool => pool.type == ChestPoolType.Normal).SelectMany(static pool => pool.reward)
            .Where(static one => one.rewardType == SimpleRewardType.Resource).Select(static one => one.rewardId);
        // Reversing puts the last pool first: kinds A and B and a named chip C give B, A, C. The
        // filter must precede the lookup, which throws for an id that is not a chip.
        return [.. ofKinds.Reverse().Concat(named).Where(EquipmentChip.Objs.ContainsKey).Select(static id => EquipmentChip.Objs[id])];
    }

    private void ShowChipChest(List<EquipmentChip> chips, string name, string count)
    {
        // The list must not be empty, or Min throws; reloadChest checks that. Qualities of 1 and 3
        // become 2 and 4 stars and the label "2-4", while setStar takes the quality again, 4 - 1 =
        // 3.
        var (lowest, highest) = (chips.Min(static chip => chip.quality) + 1, chips.Max(static chip => chip.quality) + 1);
        var icon = ShowChips(chips[0], count).weaponNode;
        icon.setStar(highest - 1);
        icon.ShowStarLabel(lowest == highest ? null : $"{lowest}-{highest}");
        // A chest without a name is called after its range of stars and the type of its first
        // chip.
        nameLabel.Text = name.Length > 0 ? name : ChipRangeText.Stars(lowest, highest) + EquipmentChipType.GetName(chips[0].type);
    }

    /// <summary>
    /// Returns the icon so that the caller can still adjust it, as reloadChest does with the page
    /// for stickers.
    /// </summary>
    private WeaponIconNode ShowBox(ChestCategoryConfig category, int quality, string? starLabel, string name, string count)
    {
        showInfoBtn.SelectedIndex = 1;
        var icon = ShowStarred(name, count).weaponNode;
        icon.iconNode.Url = category.icon ?? "";
        icon.setStar(quality);
        icon.ShowStarLabel(starLabel);
        return icon;
    }
}
