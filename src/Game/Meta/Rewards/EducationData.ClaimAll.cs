using EducationUI;

namespace Game.State;

/// <summary>
/// Claims all rewards that a feature has ready: first those without a choice together, then the others one by one, last one
/// first.
/// </summary>
partial class EducationData
{
    public void claimAllReward(IRewardSourceRoot rewardSourceRoot, Action<bool>? callback) => claimAllReward([rewardSourceRoot], callback);

    /// <param name="callback">Gets false if the player cancels a choice; that reward and the rest then stay claimable.</param>
    public void claimAllReward(IReadOnlyList<IRewardSourceRoot> roots, Action<bool>? callback)
    {
        SimpleRewardListConfig given = [];
        List<IEnumerable<SimpleRewardListConfigWithCallback>> choices = [];
        foreach (var root in roots)
        {
            var ready = root.findAllClaimableReward().ToLookup(static one => one.reward.containsAsyncReward());
            choices.Add(ready[true]);
            SimpleRewardListConfig plain = [.. ready[false].SelectMany(static one => one.reward)];
            if (plain.count == 0)
                continue;

            var reward = instantiateReward(plain);
            foreach (var one in ready[false])
                one.successCallBack();
            GrantFrom(root, reward);
            given.addWithExtraReward(reward);
        }

        if (given.count == 0)
        {
            Choose(0);
            return;
        }

        given.merge();
        ShowClaimed(given, () => Choose(0));

        void Choose(int from)
        {
            if (from == roots.Count)
                callback?.Invoke(true);
            else
                startAsyncClaimRewardListClaimProcess(roots[from], choices[from], NextRoot);

            void NextRoot(bool claimedAll)
            {
                if (claimedAll)
                    Choose(from + 1);
                else
                    callback?.Invoke(false);
            }
        }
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
