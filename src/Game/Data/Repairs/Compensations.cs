/*
 * Works out what a player is owed after a rule has changed, as goods with a title and a text for a
 * mail. The repair routines in EducationData call the For methods, send the result if it holds
 * goods, and then mark the repair as done. The methods read the player's data through hub and keep
 * no record of what was granted, so a second call computes the same goods again. A player who is
 * owed nothing gets an empty list, which is the sign that no mail is due.
 */
namespace Game.Data;

/// <summary>A mail with a compensation. Without goods it is not sent.</summary>
public sealed record Compensation(SimpleRewardListConfig Goods, string Title, string Text);

/// <summary>Computes what a player gets because a rule has changed after he had paid under the old one.</summary>
public sealed class Compensations(EducationData hub)
{
    private const int GemsForAnAbility = 300, GemsForTenChests = 100;
    private const int WeaponBucket = 205, GearBucket = 305;
    private const int GoldChestsForABucket = 90, SchoolChestsForABucket = 100;
    /// <summary>
    /// Each group takes up Schools guarantees in a row, 10000 to 10003 and 10004 to 10007. With a
    /// fifth school the first group would run into the second.
    /// </summary>
    private const int FirstSchoolWeapons = 10000, FirstSchoolGear = 10004, Schools = 4;
    private const int PersonalTaskRounds = 3;

    private static readonly int[] ArmorsWithWithdrawnAbility = [12422, 12322, 12222];

    /// <summary>For event packs that were sold without their VIP points.</summary>
    public static Compensation ForEventPacks(int vipPoints) => new(
        Goods((SimpleRewardType.Resource, Resource.VIPPoint, vipPoints)),
        LocalizedUtils.StringForKey("五一活动礼包豪杰点补发"),
        LocalizedUtils.StringForKey("目前修复了五一活动内礼包没有豪杰点数的问题。\n根据您的购买情况特将豪杰点补发给您，请查收~"));

    /// <summary>The difference between the current and the former contents of the packs that he has bought.</summary>
    public Compensation ForPacks(StoreConfigRoot earlier)
    {
        // Cancelled orders are in the save too.
        var bought = (hub.iapDataRoot?.instanceDatas ?? []).Where(static order => order.isPurchased)
            .ToLookup(order => hub.shopProductConfigRoot.getConfigByRawIdentifier(order.productId.Split('.')[^1])?.id);
        var (goods, lines) = (new SimpleRewardListConfig(), "");
        foreach (var item in hub.storeDataRoot.dataList.Where(static item => item.cost.costType == StoreCostType.IAP))
        {
            // A lookup gives an empty sequence for an unknown key, so a pack that was never bought
            // has times = 0. The key is the id of the shop product, which is found by the part of
            // the order's product id after the last dot.
            var times = bought[item.cost.config.shopProductId].Count();
            // A pack that the earlier configuration lacks is skipped, as there is nothing to
            // compare it with. The difference counts once for each purchase: 50 more gems in a
            // pack bought 3 times make 150.
            if (earlier.getConfig(item.id) is not { } then
                || item.config.reward.getDeltaReward(then.reward) * times is not { count: > 0 } more)
                continue;

            goods.add(more);
            lines += $"\n    {item.name}x{times}";
        }

        goods.merge(mergeEquip: true);
        return new(goods, LocalizedUtils.StringForKey("礼包更新补偿"), LocalizedUtils.Format(
            "在近期版本中，我们优化了礼包出售的商品。\n由于您在更新前购买过这些礼包，我们特此向您补发新增的商品，请查收～\n以下是您曾购买过且需要补偿的礼包列表:{0}", lines));
    }

    /// <summary>Gems for each smithed ability that no longer exists.</summary>
    public Compensation ForSmithing()
    {
        // An armor without data adds nothing. The check of isSmith has to come first, because
        // smith is then read without a null check. Two pieces with 1 and 2 withdrawn abilities
        // give lost = 3 and so 900 gems.
        var lost = ArmorsWithWithdrawnAbility.SelectMany(id => hub.equipmentDataRoot?.getData(id)?.instanceDatas ?? [])
            .Where(static piece => piece.isSmith)
            .Sum(static piece => piece.smith!.levelList.Sum(static level => level.deprecateAbilityCount));
        return new(
            Goods((SimpleRewardType.Resource, Resource.Gem, lost * GemsForAnAbility)),
            LocalizedUtils.StringForKey("锻造能力修复补偿"),
            LocalizedUtils.StringForKey(
                "最新版本，我们修复了玄武甲/卓越拳影袍/稀有拳影袍锻造10阶、20阶会错误出现体力能力的问题，由于您在更新前锻造过玄武甲/卓越拳影袍/稀有拳影袍，特此给您发送补偿"));
    }

    /// <summary>For chests that were opened before there were wishes: free choices for many chests, gems for fewer.</summary>
    public Compensation ForChests()
    {
        var gems = 0;
        // Both keys must be there from the start: Count adds with +=, which reads the entry first
        // and would throw if it were missing.
        Dictionary<int, int> buckets = new() { [GearBucket] = 0, [WeaponBucket] = 0 };
        List<string> lines = [];
        Count(1, GoldChestsForABucket, GearBucket, static n => LocalizedUtils.Format("黄金装备宝箱{0}次", n));
        Count(2, GoldChestsForABucket, WeaponBucket, static n => LocalizedUtils.Format("黄金武器宝箱{0}次", n));
        CountSchools(FirstSchoolWeapons, WeaponBucket, static (school, n) => LocalizedUtils.Format("{0}武器宝箱{1}次", school, n));
        CountSchools(FirstSchoolGear, GearBucket, static (school, n) => LocalizedUtils.Format("{0}装备宝箱{1}次", school, n));

        return new(
            Goods(
                (SimpleRewardType.Resource, Resource.Gem, gems),
                (SimpleRewardType.Bucket, GearBucket, buckets[GearBucket]),
                (SimpleRewardType.Bucket, WeaponBucket, buckets[WeaponBucket])),
            LocalizedUtils.StringForKey("许愿更新补偿"),
            LocalizedUtils.Format("最新版本，我们增加了装备许愿功能，由于您在更新前开启{0}特此给您发送补偿", string.Join('，', lines)));

        void Count(int guarantee, int threshold, int bucket, Func<int, string> line)
        {
            var opened = hub.storeDataRoot.guarantees.GetValueOrDefault(guarantee)?.totalPurchaseCount ?? 0;
            // A guarantee yields buckets or gems, not both, and the division drops the rest. With
            // a threshold of 90, 200 chests give 2 buckets and nothing for the other 20, while 89
            // chests give 8 full tens, so 800 gems.
            if (opened >= threshold)
                buckets[bucket] += opened / threshold;
            else
                gems += opened / 10 * GemsForTenChests;
            // Even fewer than ten chests are listed, though they yield nothing by themselves.
            if (opened > 0)
                lines.Add(line(opened));
        }

        void CountSchools(int firstGuarantee, int bucket, Func<string, int, string> line)
        {
            for (var k = 0; k < Schools; k++)
            {
                // Category ids start at 1 but k at 0: for k = 2 the name is that of category 3,
                // and the weapon guarantee is 10002.
                var school = LocalizedUtils.StringForKey(WeaponCategory.GetNameById(k + 1));
                Count(firstGuarantee + k, SchoolChestsForABucket, bucket, n => line(school, n));
            }
        }
    }

    /// <summary>The unpaid rewards of his clan's tasks.</summary>
    public Compensation ForClanTasks()
    {
        var (stage, goods) = (hub.StoreStage + 1, new SimpleRewardListConfig());
        // Personal tasks are paid whatever their status, unlike the member tasks below.
        foreach (var task in hub.clanData.perTaskList)
            goods.add(task.config.reward.getReward(stage) * PersonalTaskRounds);
        foreach (var task in hub.clanData.memTaskList)
        {
            if (task.status is ClanMemTaskStatus.Lock or ClanMemTaskStatus.Unlock or ClanMemTaskStatus.Claim)
                goods.add(task.config.reward.getReward(stage));
        }

        // Clan experience is of no use once clans are gone, as the mail announces. If nothing else
        // was owed, the list is now empty and no mail is sent.
        goods.removeAll(static one => one is { rewardType: SimpleRewardType.Resource, rewardId: Resource.ClanExp });
        goods.merge();
        return new(
            goods, LocalizedUtils.StringForKey("门派功能下线"),
            LocalizedUtils.StringForKey("因功能调整，门派功能已下线。基于您当前进度附送以下资源，祝您游玩愉快。"));
    }

    /// <summary>
    /// Dropping counts of zero or less lets callers pass computed numbers unchecked.
    /// </summary>
    private static SimpleRewardListConfig Goods(params (int Type, int Id, int Count)[] entries) =>
        [.. entries.Where(static one => one.Count > 0).Select(static one => new SimpleRewardConfig(one.Type, one.Id, one.Count))];
}
