using System.Globalization;

namespace Game.Store;

/// <summary>Texts for an item's contents, its time and a chest's chances.</summary>
public static class StoreItemText
{
    /// <summary>The item's own name or, without one, that of the reward.</summary>
    public static string NameOf(StoreItemData item, SimpleRewardConfig reward, int stage)
    {
        if (!string.IsNullOrEmpty(item.name))
            return item.name;

        var (id, count) = (reward.rewardId, ObjectConvert.toMPLString(reward.count));
        var title = LocalizedUtils.StringForKey(reward.objectConfig?.Title);
        return reward.rewardType switch
        {
            SimpleRewardType.Resource when reward.count > 1 && !ResourceConvert.isChip(id) =>
                count + Resource.getResourceName(id),
            SimpleRewardType.Resource => Resource.getResourceName(id),
            SimpleRewardType.Equipment => reward.equipmentData?.name ?? "",
            SimpleRewardType.EquipmentChip => reward.equipmentData?.chipName ?? "",
            SimpleRewardType.Chest => LocalizedUtils.StringForKey(ChestDataHandler.Instance.configRoot.getConfig(id)?.name),
            SimpleRewardType.LuckyBox => reward.luckyBox?.getName(stage) ?? "",
            _ => reward.count > 1 ? $"{title}x{count}" : title,
        };
    }

    /// <summary>The line below a pack's name.</summary>
    public static string Quip(StoreItemData item) =>
        string.IsNullOrEmpty(item.slogan) ? LocalizedUtils.StringForKey(item.config.desc) : item.slogan;

    /// <summary>As a clock; with days and hours if it is longer than a day.</summary>
    public static string TimeLeft(StoreItemLimitData limit) =>
        (limit.remainTime > IC.OneDay ? DateTimeFormatter.Default2Unit : DateTimeFormatter.ClockHour)
        .GetFormatString(Math.Max(0, limit.remainTime));

    /// <summary>A line for each pool that the player can draw from, and one about the effect of VIP.</summary>
    public static string Odds(EducationData hub, ChestConfig chest, string bullet = "")
    {
        var pools = chest.poolList.FindAll(pool => pool.isEffective(hub.StoreStage));
        var total = pools.Sum(static pool => (double)pool.weight);
        var lines = pools.ConvertAll(pool => string.Create(
            CultureInfo.InvariantCulture,
            $"{bullet}{LocalizedUtils.StringForKey(pool.desc)}：[color=#ff8f00]{pool.weight / total * 100:0.0}%[/color]"));
        if (BetterOdds(hub, chest.id) is { Length: > 0 } better)
            lines.Add(better);
        return string.Join('\n', lines);
    }

    /// <summary>The next stage or VIP level that raises the chest's best chance; null if nothing does.</summary>
    public static string? BetterOdds(EducationData hub, int chestId)
    {
        if (hub.chestConfigRoot.getConfig(chestId) is not { poolList: [.., var best] } chest)
            return null;

        if (chest.getNextConvertStageData() is { } rise)
        {
            return LocalizedUtils.Format(
                "(通过关卡{0}可将{1}抽取概率提升至{2})", Marked($"{rise.startStage}"), LocalizedUtils.StringForKey(best.desc),
                Marked(PerkText.Fill("[value0.0%]", rise.BestChance)));
        }

        if (VipChestRateSkill.TypeFor(chestId) is not { } type)
            return null;

        var goal = hub.vipDataRoot?.Ahead.FirstOrDefault(
            level => level.config.originSkillList.Exists(skill => skill.type == type && skill.value > chest.BestChance));
        return goal == null ? null : LocalizedUtils.Format(
            "(达到{0}可将5星抽取概率提升至{1})", Marked($"Vip{goal.id}"), Marked(PerkText.Fill("[value0.0%]", goal.config.skills[type].value)));

        static string Marked(string part) => StringConvert.colorString(part, "#FF6600");
    }
}
