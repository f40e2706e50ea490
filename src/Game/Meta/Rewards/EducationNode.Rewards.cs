using CommonUI;

namespace EducationUI;

/// <summary>
/// Shows the player what he has just got: a small reward as a toast, others in a window, after the chest's animation if it was in
/// one.
/// </summary>
public partial class EducationNode
{
    private const int TenChests = 10;
    private const int SilverGearChest = 1, SilverWeaponChest = 11;

    /// <summary>Seconds for which a toast can be read.</summary>
    private const float ToastTime = 1.8f;

    private readonly ClaimRewardObject claimRewardObject = new();

    /// <summary>Whether a toast tells of a reward. Queued windows wait for its end, since they would open beneath it.</summary>
    public bool inRewardToast { get; private set; }

    /// <param name="reward">The rewards; the player has them already.</param>
    /// <param name="itemNode">The cell that showed the reward before.</param>
    /// <param name="needShowStatWindow">Adds a summary at the end if a chest gave more than ten rewards.</param>
    public void onClaimReward(
        SimpleRewardListConfig reward, ChestConfig? chestConfig = null, ItemNode? itemNode = null, bool showPatronReward = false,
        bool isGemGift = false, bool needShowStatWindow = false, bool forceWindow = false)
    {
        if (!showPatronReward)
        {
            mainData.Redeem([.. reward.Where(static one => one.rewardType == SimpleRewardType.Patron)]); // its first daily reward has a window
            reward = reward.shadowCopyWithExtraReward();
            reward.removeAll(static one => one.rewardType == SimpleRewardType.Patron);
        }

        var mayBeTrifle = chestConfig == null && !forceWindow && reward is { count: 1, extraReward: null } && reward[0].sources == null;
        if (reward.count == 0)
            return;

        if (mayBeTrifle && TellOf(reward[0], itemNode))
        {
            mainData.Redeem(reward);
            HoldWindows();
            return;
        }

        var maySwap = chestConfig?.id is SilverGearChest or SilverWeaponChest
            && mainData.unlockSystemDataRoot.equipSwapUnlockData.isUnlock;
        if (maySwap && reward.count == 1)
        {
            playChestOpenAni(chestConfig!, () => PopupManager.Instance.ShowWindow(new EquipmentSwapRewardWindow(reward)));
            return;
        }

        var window = new RewardWindow(reward) { needState = chestConfig != null && needShowStatWindow && reward.count > TenChests };
        if (string.IsNullOrEmpty(reward.windowType))
        {
            window.type = reward.count == 1 ? RewardWindowType.Detail : RewardWindowType.Normal;
            if (isGemGift)
                window.title2 = LocalizedUtils.StringForKey("打开福袋，随机获得了以下奖励：");
        }
        else
        {
            window.type = reward.windowType;
        }

        if (maySwap)
            window.adsType = RewardAdsType.EquipmentSwap;

        if (chestConfig == null)
            PopupManager.Instance.ShowWindow(window);
        else
            ShowOutOfChest(chestConfig, window);
    }

    /// <summary>Lets the player make the choices in a list, then draws its random rewards.</summary>
    public void instantiateReward(SimpleRewardListConfig rwd, Action<SimpleRewardListConfig>? callBack, Action? cancelCallBack = null) =>
        instantiateBucketReward(rwd, chosen => callBack?.Invoke(mainData.instantiateReward(chosen)), cancelCallBack);

    public void instantiateBucketReward(
        SimpleRewardListConfig rwd, Action<SimpleRewardListConfig>? callBack, Action? cancelCallBack = null) =>
        claimRewardObject.startInstantiate(rwd, callBack, cancelCallBack);

    private void startReward() => claimRewardObject.mainNode = this;

    private void ShowOutOfChest(ChestConfig chest, RewardWindow window)
    {
        var oneByOne = window is { type: RewardWindowType.Normal, reward.count: TenChests }
            && window.reward.All(static one => one.rewardType == SimpleRewardType.Equipment);
        if (oneByOne)
            playTenChestOpenAni(chest, window.reward, Show);
        else
            playChestOpenAni(chest, Show);

        void Show()
        {
            PopupManager.Instance.ShowWindow(window);
            if (oneByOne)
                window.playGetAni();
        }
    }

    private void HoldWindows()
    {
        inRewardToast = true;
        Scope.Fresh(nameof(inRewardToast)).After(ToastTime, () =>
        {
            inRewardToast = false;
            PopupManager.Instance.TriggerPopupOption();
        });
    }

    /// <summary>Shows a small reward as a toast.</summary>
    /// <returns>False if the reward needs a window.</returns>
    private bool TellOf(SimpleRewardConfig reward, ItemNode? itemNode)
    {
        var (id, amount) = (reward.rewardId, ObjectConvert.toMPString(reward.count));
        switch (reward.rewardType)
        {
            case SimpleRewardType.Resource or SimpleRewardType.EquipmentChip:
                var name = reward.rewardType == SimpleRewardType.Resource ? Resource.getResourceName(id) : reward.equipmentData?.chipName;
                Toast.Show("获得{0}x{1}", name, amount);
                runResourceCollectAnimation(UIRoot.Instance.RecentClick ?? MiddleOf(this), FliesAs(reward), reward.count);
                return true;
            case SimpleRewardType.Prop:
                Toast.Show("获得{0}", LocalizedUtils.StringForKey(reward.objectConfig?.Title));
                return true;
            case SimpleRewardType.GetProp or SimpleRewardType.GetResource:
                if (itemNode != null && reward.rewardType == SimpleRewardType.GetResource)
                    runGetResourceAnimation(itemNode);
                Toast.Show("你成功购买了{0},在邮箱领取后立即生效", LocalizedUtils.StringForKey(reward.objectConfig?.Title));
                return true;
            default:
                return false;
        }
    }
}
