/*
 * Turns habits of the player into reports for an art's counter. Each class subscribes in Listen,
 * which runs as the skill starts. The daily task and free gem classes pay for each report that the
 * counter accepts; the others only call statTask and pay through completeTask, which runs inside
 * that call when a step is complete. So whatever a payment needs must be set before statTask.
 */
namespace Game.Meta;

// Inner arts that reward logging in, tasks, tea breaks and purchases.

/// <summary>Reports each time the player enters the game. The counter accepts one report a day.</summary>
public abstract class MindSkillByTaskLoginWithResource(MindPay pay) : MindSkillByTaskCompleteWithResource(pay)
{
    /// <summary>
    /// The base call must come first: it subscribes completeTask to the art's events, and a step
    /// completed by this report before that would pay nothing.
    /// </summary>
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        statTask();
    }

    public override string rewardDesc(double cnt) =>
        LocalizedUtils.Format("已登录{0}/{1}天，{2}额外奖励：", Counter.count, Counter.target, mindData.name);

    protected override void Listen() => Scope.Listen(mainData, it => it.checkPopupAction += () => statTask());
}

/// <summary>Gives a resource when the last daily task is claimed.</summary>
public abstract class MindSkillByDailyTasks(MindPay pay) : MindSkillByTaskWithResource(pay)
{
    private TaskDataRoot Tasks => mainData.dailyTaskObj.dataRoot;

    public override string rewardDesc(double cnt) =>
        LocalizedUtils.Format("已完成所有每日任务{0}/{1}次，{2}额外奖励：", Counter.count, Counter.target, mindData.name);

    protected override void Listen() => Scope.Listen(Tasks, it => it.claimTaskEvent += _ =>
    {
        // The event comes with each claim, so the whole list is checked each time: with five
        // tasks, the first four claims stop here and the fifth reports.
        if (Tasks.dataList.TrueForAll(static task => task.status >= TaskStatus.Claim))
            addResourceWithStatTask(null);
    });
}

public abstract class MindSkillByWeekTasks(MindPay pay) : MindSkillByTaskCompleteWithResource(pay)
{
    public override string rewardDesc(double cnt) => DescribeStep("已完成{0}个每周任务，{1}额外奖励：");

    protected override void Listen() => Scope.Listen(mainData.weekTaskObj.dataRoot, it => it.claimTaskEvent += _ => statTask());
}

public abstract class MindSkillByTeaBreaks(MindPay pay) : MindSkillByTaskCompleteWithResource(pay)
{
    public override string rewardDesc(double cnt) => DescribeStep("已看{0}个广告，{1}额外奖励：");

    protected override void Listen() => Scope.Listen(mainData, it => it.playAdsSuccAction += _ => statTask());
}

/// <summary>Adds to the gems that the shop gives for a tea break.</summary>
public abstract class MindSkillByFreeGems(MindPay pay) : MindSkillByTaskWithResource(pay)
{
    protected override void Listen() => Scope.Listen(mainData, it => it.buyStoreItemExtraRewardEvent += (item, reward) =>
    {
        // The report is counted before any chance is drawn, so a failed draw still uses it up.
        if (item.type == "gemAds")
            addResourceWithStatTask(reward);
    });
}

/// <summary>Counts purchases from the merchant.</summary>
public abstract class MindSkillByTaskDSGMCompleteWithResource(MindPay pay) : MindSkillByTaskCompleteWithResource(pay)
{
    public override string rewardDesc(double cnt) => DescribeStep("已购买达叔商店商品{0}个，{1}额外奖励：");

    protected override void Listen() => Scope.Listen(mainData, it => it.buyStoreItemSuccEvent += (item, _) =>
    {
        if (item.isDashuItem)
            statTask();
    });
}

/// <summary>Counts each reward from the shop's gold chests.</summary>
/// <param name="only">One of <see cref="ChestTypes"/>; null for both.</param>
public abstract class MindSkillByTaskOpenChestCompleteWithResource(MindPay pay, string? only = null)
    : MindSkillByTaskCompleteWithResource(pay)
{
    protected const string GearChest = "goldChestEquipment";
    protected const string WeaponChest = "goldChestWeapon";

    private static readonly string?[] ChestTypes = [GearChest, WeaponChest];

    public override string rewardDesc(double cnt) => LocalizedUtils.Format("{0}额外奖励：", mindData.name);

    protected override void Listen() => Scope.Listen(mainData, it => it.openChectSuccAction += OnChestOpened);

    private bool checkChestType(StoreItemData item) => only == null ? ChestTypes.Contains(item.type) : item.type == only;

    private void OnChestOpened(StoreItemData item, SimpleRewardListConfig reward)
    {
        if (!checkChestType(item))
            return;

        // Steps complete inside statTask, and an ExtraReward payment looks here for the reward to
        // extend.
        claimRewardListConfig = reward;
        // One report for each draw, so ten draws with a step of five can pay twice, into the same
        // extra list.
        for (var draw = 0; draw < reward.count; draw++)
            statTask();
        // Cleared so that a later payment can't extend a reward that is already dealt with.
        claimRewardListConfig = null;
    }
}
