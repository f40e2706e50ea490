namespace Game.UI;

/// <summary>How the window closes, by a tap or by itself, and what follows it.</summary>
partial class RewardWindow
{
    private const double CloseGrace = 0.5;

    /// <summary>Seconds until the window closes by itself.</summary>
    private double curCloseTime;

    private int shownSeconds;
    private bool trialChecked;
    private bool isClosing;

    /// <summary>Raised when the player has won a trial: a mystery trial may have been found with it.</summary>
    public event Action<TrialStageObject>? mysteryTrialCheckEvent;

    /// <summary>Whether a further page or list opens when this window closes.</summary>
    private bool GoesOn => !lastSeg || reward.extraReward != null;

    public void cancelAutoClose()
    {
        UITimers.Remove(CountDown);
        CloseButton.Text = CloseTitle;
    }

    public void startMystery() => trialChecked = false;

    /// <summary>For other windows that have shown a list: opens the list that belongs to it, or calls back.</summary>
    public static void GoOnAfter(SimpleRewardListConfig reward, Action? callback)
    {
        GuideDataHandler.PostNotification(GuideNotification.CloseRewardWindowNotification);
        if (reward.extraReward is { } extra)
            PopupManager.Instance.ShowWindow(new RewardWindow(extra, callback) { title2 = extra.rewardDesc });
        else
            callback?.Invoke();
    }

    public override void CloseBtnEvent()
    {
        if (isClosing || mainNode == null)
            return;

        UITimers.Remove(CountDown);
        if (lastSeg && needState)
        {
            needState = false;
            PopupManager.Instance.ShowWindow(new RewardStateWindow(reward, CloseBtnEvent));
            return;
        }

        isClosing = true;
        if (!PopupManager.Instance.IsHidingAll)
            Redeem(curSegReward);
        Scope.Drop(nameof(adsUtils)); // the next page needs the same scene
        GoOn();
        ShowStickers();
        if (notice != null)
            Toast.ShowText(notice);
        try
        {
            SendRewardsHome();
        }
        catch (Exception problem) // he has his rewards, and must not be left with a window that no longer closes
        {
            Log.Error($"RewardWindow关闭时动画出错\n{string.Join(',', reward.toCacheData())}\n{problem}");
        }

        CheckMystery();
        base.CloseBtnEvent();
    }

    /// <summary>The first tap only speeds up the rewards' appearance, so that the player sees them before the window closes.</summary>
    private void OnTap()
    {
        if (entrance is { IsOver: false })
            entrance.Stop(complete: true);
        else if (!needPlayTenChestOpenAni)
            CloseBtnEvent();
    }

    private void StartCountDown()
    {
        curCloseTime = autoCloseTime + CloseGrace;
        shownSeconds = -1;
        UITimers.AddFrame(CountDown);
    }

    private void CountDown()
    {
        curCloseTime -= UITimers.Delta;
        if (curCloseTime < 0)
        {
            CloseBtnEvent();
            return;
        }

        var seconds = (int)Math.Round(curCloseTime);
        if (seconds != shownSeconds)
            (shownSeconds, CloseButton.Text) = (seconds, $"{CloseTitle}({seconds})");
    }

    /// <summary>Goes on to the next page, to the list that follows this one, or to the callback.</summary>
    private void GoOn()
    {
        if (!lastSeg)
        {
            var page = Continue(reward);
            (page.segRewardIndex, page.title, page.title2) = (segRewardIndex + 1, title, title2);
            (page.type, page.bgType, page.showName) = (type, bgType, showName);
            (page.adsType, page.needState) = (adsType, needState);
            PopupManager.Instance.ShowWindow(page);
            return;
        }

        GuideDataHandler.PostNotification(GuideNotification.CloseRewardWindowNotification);
        GuideDataHandler.PostNotification(GuideNotification.Guide25CheckNotification);
        if (reward.extraReward is { } extra)
        {
            var next = Continue(extra);
            next.title2 = extra.rewardDesc;
            PopupManager.Instance.ShowWindow(next);
        }
        else if (Stickers.Count > 0 && delayCallbackUntilStickerGainWindowClosed)
            afterStickers = callback;
        else
            callback?.Invoke();
    }

    /// <summary>A window that takes over the callback, and with it all that concerns the way back.</summary>
    private RewardWindow Continue(SimpleRewardListConfig list) => new(list, callback)
    {
        delayCallbackUntilStickerGainWindowClosed = delayCallbackUntilStickerGainWindowClosed,
        closeBtnTitle = closeBtnTitle,
        immediateCallBack = immediateCallBack,
        needAdvancedAni = needAdvancedAni,
        autoCloseTime = autoCloseTime,
        trialObj = trialObj,
        mysteryTrialCheckEvent = mysteryTrialCheckEvent,
    };

    /// <summary>
    /// Leaves it to the last window. The player may leave for the mystery at once, and a list that is still to come would then lead him back
    /// to the entrance of the trial before.
    /// </summary>
    private void CheckMystery()
    {
        if (trialChecked || trialObj == null || GoesOn)
            return;

        trialChecked = true;
        mysteryTrialCheckEvent?.Invoke(trialObj);
    }
}
