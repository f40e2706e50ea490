namespace Game.Meta;

/// <summary>Goes through a list before it is given, and lets the player choose wherever it holds one thing of several.</summary>
public sealed class ClaimRewardObject : EducationObject
{
    private Action<SimpleRewardListConfig>? callBack;
    private Action? cancelCallBack;
    private SimpleRewardListConfig sourceReward = [], result = [];
    private int curIndex;

    /// <summary>The player is choosing.</summary>
    public bool inClaimReward { get; private set; }

    /// <param name="callBack">Gets the list with what he chose; at once, if there is nothing to choose.</param>
    /// <param name="cancelCallBack">He turned back, or this list can't be taken now.</param>
    /// <returns>False while he is still choosing from another list.</returns>
    public bool startInstantiate(SimpleRewardListConfig rwd, Action<SimpleRewardListConfig>? callBack, Action? cancelCallBack)
    {
        if (inClaimReward)
        {
            cancelCallBack?.Invoke();
            return false;
        }

        if (!rwd.containsAsyncReward())
        {
            callBack?.Invoke(rwd);
            return true;
        }

        (sourceReward, this.callBack, this.cancelCallBack) = (rwd, callBack, cancelCallBack);
        result = new SimpleRewardListConfig { extraReward = rwd.extraReward, windowType = rwd.windowType };
        (curIndex, inClaimReward) = (0, true);
        checkNext();
        return true;
    }

    private void checkNext()
    {
        while (curIndex < sourceReward.count)
        {
            var next = sourceReward[curIndex++];
            if (next.rewardType == SimpleRewardType.Bucket && BucketDataHandler.Instance.dataRoot.getData(next.rewardId) is { } bucket)
            {
                PopupManager.Instance.ShowWindow(new BucketWindow(bucket, (int)next.count, onWindowClose, onCancelChoose));
                return;
            }

            result.add(next);
        }

        result.merge();
        inClaimReward = false;
        callBack?.Invoke(result);
    }

    private void onWindowClose(SimpleRewardListConfig r)
    {
        result.add(r);
        checkNext();
    }

    private void onCancelChoose()
    {
        inClaimReward = false;
        cancelCallBack?.Invoke();
    }
}
