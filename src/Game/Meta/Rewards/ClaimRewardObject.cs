namespace Game.Meta;

/// <summary>Before a list is given, lets the player choose wherever it offers one reward out of several.</summary>
public sealed class ClaimRewardObject : EducationObject
{
    private Action<SimpleRewardListConfig>? callBack;
    private Action? cancelCallBack;
    private SimpleRewardListConfig sourceReward = [], result = [];
    private int curIndex;
    private BucketWindow? choice;

    /// <summary>Whether the player is choosing now. The window may also have been closed together with all others, without an answer.</summary>
    public bool inClaimReward => choice is { IsDisposed: false };

    /// <param name="callBack">Gets the list with the chosen rewards; at once if there is nothing to choose.</param>
    /// <param name="cancelCallBack">Called if the player cancels, or if he is still choosing from another list.</param>
    /// <returns>False if the player is still choosing from another list.</returns>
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
        curIndex = 0;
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
                Ask(new BucketWindow(bucket, (int)next.count, onWindowClose, onCancelChoose));
                return;
            }

            result.add(next);
        }

        result.merge();
        var give = callBack;
        Forget();
        give?.Invoke(result);
    }

    private void Ask(BucketWindow window)
    {
        choice = window;
        window.removedFromStageEvent += () =>
        {
            if (choice == window)
                Forget();
        };
        PopupManager.Instance.ShowWindow(window);
    }

    private void onWindowClose(SimpleRewardListConfig r)
    {
        result.add(r);
        checkNext();
    }

    private void onCancelChoose()
    {
        var giveUp = cancelCallBack;
        Forget();
        giveUp?.Invoke();
    }

    /// <summary>Lets go of the window that asked, which may be closed by now.</summary>
    private void Forget() => (choice, callBack, cancelCallBack) = (null, null, null);
}
