using EducationUI;

namespace Game.State;

/// <summary>
/// Claims all rewards that a feature has ready: first those without a choice together, then the others one by one, last one
/// first.
/// </summary>
partial class EducationData
{
    /// <param name="callback">Gets false if the player cancels a choice; that reward and the rest then stay claimable.</param>
    public void claimAllReward(IRewardSourceRoot rewardSourceRoot, Action<bool>? callback)
    {
        var ready = rewardSourceRoot.findAllClaimableReward().ToLookup(static one => one.reward.containsAsyncReward());
        SimpleRewardListConfig plain = [.. ready[false].SelectMany(static one => one.reward)];
        if (plain.count == 0)
        {
            Choose();
            return;
        }

        var reward = instantiateReward(plain);
        foreach (var one in ready[false])
            one.successCallBack();
        GrantFrom(rewardSourceRoot, reward);
        ShowClaimed(reward, Choose);

        void Choose() => startAsyncClaimRewardListClaimProcess(rewardSourceRoot, ready[true], callback);
    }

    public void startAsyncClaimRewardListClaimProcess(
        IRewardSourceRoot rewardSourceRoot, IEnumerable<SimpleRewardListConfigWithCallback> rewards, Action<bool>? callback) =>
        popUpAsyncClaimRewardsWindows(rewardSourceRoot, new Stack<SimpleRewardListConfigWithCallback>(rewards), callback);

    private static void ShowClaimed(SimpleRewardListConfig reward, Action next) =>
        PopupManager.Instance.ShowWindow(new RewardWindow(reward, next) { immediateCallBack = true });

    private void popUpAsyncClaimRewardsWindows(
        IRewardSourceRoot rewardSourceRoot, Stack<SimpleRewardListConfigWithCallback> rewardsWithCallBack, Action<bool>? callback)
    {
        if (!rewardsWithCallBack.TryPop(out var choice))
        {
            callback?.Invoke(true);
            return;
        }

        EducationNode.Instance!.instantiateReward(choice.reward, Grant, () => callback?.Invoke(false));

        void Grant(SimpleRewardListConfig chosen)
        {
            choice.successCallBack();
            GrantFrom(rewardSourceRoot, chosen);
            if (chosen.count == 1)
                Next();
            else
                ShowClaimed(chosen, Next);
        }

        void Next() => popUpAsyncClaimRewardsWindows(rewardSourceRoot, rewardsWithCallBack, callback);
    }

    private void GrantFrom(IRewardSourceRoot root, SimpleRewardListConfig reward)
    {
        claimReward(reward, root.rewardChannel, temp: true);
        addCacheData(root.module);
    }
}
