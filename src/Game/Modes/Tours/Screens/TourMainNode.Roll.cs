namespace TourUI;

/// <summary>The status of a roll: dice thrown, hero moving, event due, event shown, and idle.</summary>
public enum TourNodeStatus { None, Prepare, PrepareOver, Stay, StayOver, Over }

/// <summary>A cell's reward that has not been shown yet.</summary>
public sealed record TourEventData(TourData tourData, SimpleRewardListConfig reward)
{
    public TourRewardType rewardType => tourData.type;

    /// <summary>Whether this is a raid or a ruin that is still to come.</summary>
    public bool IsVisit => tourData.status == TourStatus.Stay;
}

/// <summary>A roll: the dice are paid and thrown, the hero moves, and the rewards from the hub are shown.</summary>
public partial class TourMainNode
{
    private const float GainHeight = 120;
    private const float GainGap = 88;
    private const float GainMargin = 24;
    private const int OverFlyingCoins = 101;

    private readonly List<TourEventData> eventDatas = [];

    public TourNodeStatus status { get; private set; }
    public int step1 { get; private set; }
    public int step2 { get; private set; }

    public int step => step1 + step2;
    public bool isDiceIdle => status is TourNodeStatus.None or TourNodeStatus.Over;

    /// <summary>Whether the board is about to show what the last roll has given.</summary>
    public bool IsTelling => status == TourNodeStatus.PrepareOver || (IsOpen && status is TourNodeStatus.Stay or TourNodeStatus.StayOver);

    private bool IsOpen => educationNode.uiNode.eduTab == EduTab.Tour;

    private bool HasEnoughDice => Hub.checkEnergyEnough(Energy.Tour, Hub.tourDataRoot.rate);

    private TourLongPressStatus AutoRoll
    {
        get => diceNode.btn.longPressStatus;
        set => diceNode.btn.longPressStatus = value;
    }

    private void diceBtnEvent()
    {
        if (isDiceIdle)
            triggerDiceEvent();
        else
            stopDiceLongPress();
    }

    private void triggerDiceEvent()
    {
        if (!HasEnoughDice)
        {
            Hub.autoChangeTourRate();
            if (AutoRoll == TourLongPressStatus.Stay)
                AutoRoll = TourLongPressStatus.Prepare;
            longPressGesture?.Cancel();
            gotoGetDice();
            return;
        }

        var count = Hub.tourDataRoot.rate;
        Hub.costEnergy(Energy.Tour, count);
        Hub.getDiceStep(out _, out _);
        ThrowDice();
        Hub.statYL(new TaskParameters(count));
        StatManager.gt_throw_dice(count);
    }

    /// <summary>Shows the dice that were drawn. The hero moves when they land.</summary>
    private void ThrowDice()
    {
        (step1, step2) = Hub.tourDataRoot.Thrown;
        status = TourNodeStatus.Prepare;
        diceSa1?.setAnimation($"ui{step1}", false);
        diceSa2?.setAnimation($"ui{step2}", false);
        bg.throwAni.Play();
    }

    private void heroMoveAction()
    {
        if (status != TourNodeStatus.Prepare)
            return;

        status = TourNodeStatus.PrepareOver;
        Hub.addTourDiceStep(step);
        bg.heroNode.moveToIndex(step, processNextEvent);
    }

    private void tourDiceRewardEvent(TourData tourData, SimpleRewardListConfig reward)
    {
        eventDatas.Add(new TourEventData(tourData, reward));
        if (isDiceIdle)
            status = TourNodeStatus.Stay;
    }

    private void updateTour(float dt)
    {
        bg.heroNode.updateDice(dt);
        if (status != TourNodeStatus.Stay)
            return;

        status = TourNodeStatus.StayOver;
        if (!IsOpen)
        {
            // Raids and ruins wait for the player. What is paid already, the main screen tells him.
            eventDatas.RemoveAll(static shown => !shown.IsVisit);
            processNextEvent();
            return;
        }

        var next = eventDatas[0];
        eventDatas.RemoveAt(0);
        processEvent(next);
    }

    private void processNextEvent()
    {
        if (IsDisposed || status is not (TourNodeStatus.StayOver or TourNodeStatus.PrepareOver))
            return;

        status = eventDatas.Count > 0 ? TourNodeStatus.Stay : TourNodeStatus.Over;
        if (status == TourNodeStatus.Over && AutoRoll == TourLongPressStatus.Stay)
            triggerDiceEvent();
        else if (status == TourNodeStatus.Over && AutoRoll == TourLongPressStatus.StayOver)
            AutoRoll = TourLongPressStatus.Prepare;
    }

    private void processEvent(TourEventData shown)
    {
        var (cell, reward) = shown;
        educationNode.triggerTourReward(cell);
        switch (shown.rewardType)
        {
            case var _ when reward.count == 0:
                processNextEvent();
                break;
            case TourRewardType.basic or TourRewardType.mean or TourRewardType.shield:
                ShowGains(reward);
                processNextEvent();
                break;
            case TourRewardType.friendChest:
                ShowChestGain(reward[0]);
                processNextEvent();
                break;
            case TourRewardType.chance or TourRewardType.social or TourRewardType.debuff:
                PopupManager.Instance.ShowWindow(new TourEventWindow(cell, reward, _ => GoOnAfter(shown)));
                break;
            default:
                PopupManager.Instance.ShowWindow(new RewardWindow(reward, processNextEvent));
                break;
        }
    }

    private void GoOnAfter(TourEventData shown)
    {
        if (shown.IsVisit)
            eventDatas.Add(shown); // all windows were closed before it began
        processNextEvent();
    }

    private void ShowGains(SimpleRewardListConfig reward)
    {
        Hub.Redeem(reward);
        foreach (var (line, one) in reward.Index())
        {
            educationNode.runResourceCollectAnimation(bg.heroNode.currentNode, one.rewardId, one.count);
            Float("normal", one, line);
        }
    }

    /// <summary>The cell pays points; the player sees the silver that they add to the chest.</summary>
    private void ShowChestGain(SimpleRewardConfig points)
    {
        Hub.Redeem(points);
        var text = Float("addRes", Hub.getFriendChestRewardData()!.rewardList[0] * points.count, 0);
        educationNode.runResourceCollectAnimation(
            text.targetIcon, points.rewardId, points.count, () => bg.chestNode.playCollectAnime(null));
    }

    private TourGainNode Float(string page, SimpleRewardConfig gain, int line)
    {
        var text = (TourGainNode)UIRoot.Instance.AddChild(TourGainNode.CreateInstance()!);
        text.SortingOrder = OverFlyingCoins;
        text.page.SelectedPage = page;
        text.icon.Url = Resource.getResourceIcon(gain.rewardId);
        text.countLabel.Text = "+" + ObjectConvert.toMPString(gain.count);
        var above = bg.heroNode.ToRoot(new Vector2(0, -GainHeight - line * GainGap));
        var left = Math.Clamp(above.X - text.Width / 2, GainMargin, UIRoot.Instance.Width - text.Width - GainMargin);
        text.Position = new Vector2(left, above.Y - text.Height);
        text.showAni.Play(text.Dispose);
        return text;
    }

    private void startDiceLongPress()
    {
        if (AutoRoll == TourLongPressStatus.Prepare && HasEnoughDice)
        {
            AutoRoll = TourLongPressStatus.Stay;
            TapticEngine.TriggerLight();
        }

        if (AutoRoll == TourLongPressStatus.Stay && isDiceIdle)
            triggerDiceEvent();
    }

    /// <returns>Whether the automatic roll was running.</returns>
    private bool stopDiceLongPress()
    {
        if (AutoRoll is not (TourLongPressStatus.Stay or TourLongPressStatus.StayOver))
            return false;

        AutoRoll = TourLongPressStatus.StayOver;
        return true;
    }
}
