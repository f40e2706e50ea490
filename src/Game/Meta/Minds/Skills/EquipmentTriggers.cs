namespace Game.Meta;

// Inner arts that react to what the player does with his equipment.

/// <summary>
/// Gives a resource for each piece of equipment with enough stars: under the reward that contains it, or in a window if an
/// upgrade brought it there. What a reset gives back doesn't count, or he would have iron without end.
/// </summary>
public abstract class MindSkillByTaskEquipmentGetQualityWithResource(int quality)
    : MindSkillByTaskWithResource(new(Resource.Iron, MindSkillByTaskWithResourceType.ExtraReward))
{
    private bool _popup;

    private int stars;

    protected override MindSkillByTaskWithResourceType resourceFuncType => _popup ? MindSkillByTaskWithResourceType.Window : base.resourceFuncType;

    public override string rewardDesc(double cnt) =>
        LocalizedUtils.Format("获得了{0}件{2}星装备，{1}额外奖励：", 1, mindData.name, stars);

    protected override void Listen() => Scope.Listen(mainData, it =>
    {
        it.claimRewardStartAction += reward => claimRewardListConfig = reward;
        it.claimRewardStopAction += _ => claimRewardListConfig = null;
        it.addEquipmentInstanceEvent += item => OnItem(item, wasRaised: false);
        it.upgradeEquipmentInstanceQualityEvent += item => OnItem(item, wasRaised: true);
    });

    private void OnItem(EquipmentInstance item, bool wasRaised)
    {
        if (item.isMaterial || item.quality < quality
            || !wasRaised && (claimRewardListConfig == null || item.rewardChannel is { IsRefund: true }))
            return;

        (_popup, stars) = (wasRaised, item.quality + 1);
        addResourceWithStatTask(null);
    }
}

public abstract class MindSkillByTaskEquipmentDisassembleCompleteWithResource(MindPay pay) : MindSkillByTaskCompleteWithResource(pay)
{
    protected override void Listen() => Scope.Listen(mainData, it => it.disassembleEquipmentAction += reward => CountInto(reward));
}

public abstract class MindSkillByTaskEquipmentUpgradeCompleteWithResource(MindPay pay) : MindSkillByTaskCompleteWithResource(pay)
{
    public override string rewardDesc(double cnt) => DescribeStep("已升级装备{0}次，{1}额外奖励：");

    protected override void Listen() => Scope.Listen(mainData, it => it.equipmentLevelsGained += (_, levels) => statTask(levels));
}

/// <summary>Counts pieces that reach the configured level.</summary>
public abstract class MindSkillByTaskEquipmentGetLevelWithResource(MindPay pay) : MindSkillByTaskCompleteWithResource(pay)
{
    private int level => mindData.config.aLevel;

    public override string rewardDesc(double cnt) => LocalizedUtils.Format("获得了{0}件{2}级装备，{1}额外奖励：", 1, mindData.name, level);

    protected override void Listen() => Scope.Listen(mainData, it => it.equipmentLevelsGained += (item, levels) =>
    {
        if (item.level >= level && item.level - levels < level)
            statTask();
    });
}

/// <summary>The equipment whose smithing an inner art counts.</summary>
public enum SmithedItems { All, Weapons, Armour }

public abstract class MindSkillBySmithing(MindPay pay, SmithedItems items) : MindSkillByTaskCompleteWithResource(pay)
{
    protected string Describe(string forWeapons, string forOthers) => DescribeStep(items == SmithedItems.Weapons ? forWeapons : forOthers);

    protected void OnSmithed(EquipmentInstance item)
    {
        if (items == SmithedItems.All || (items == SmithedItems.Weapons ? item.config.isWeapon : item.config.isAcc))
            statTask();
    }
}

/// <summary>Counts tries to improve an affix.</summary>
public abstract class MindSkillByTaskSmithChangeRateWithResource(MindPay pay, SmithedItems items = SmithedItems.All)
    : MindSkillBySmithing(pay, items)
{
    public override string rewardDesc(double cnt) => Describe("每洗炼{0}件武器，{1}额外奖励：", "每洗炼{0}件装备，{1}额外奖励：");

    protected override void Listen() => Scope.Listen(mainData, it => it.changeEquipmentSmithRateAction += OnSmithed);
}

/// <summary>Counts smith levels.</summary>
public abstract class MindSkillByTaskUpgradeSmithCompleteWithResource(MindPay pay, SmithedItems items = SmithedItems.All)
    : MindSkillBySmithing(pay, items)
{
    public override string rewardDesc(double cnt) => Describe("每锻造{0}件武器，{1}额外奖励：", "每锻造{0}件装备，{1}额外奖励：");

    protected override void Listen() => Scope.Listen(mainData, it => it.upgradeEquipmentSmithAction += OnSmithed);
}
