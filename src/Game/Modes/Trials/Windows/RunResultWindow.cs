using CommonUI;

namespace Game.Modes;

/// <summary>The result of a run that can be repeated at once. Its panels appear one by one.</summary>
/// <param name="callBack">Called when the player leaves.</param>
public abstract class RunResultWindow<TMain, TView>(SimpleRewardListConfig reward, Action callBack)
    : BattleWindow<TMain, TView>, ITrialResultWindow where TMain : UIComponent where TView : UIComponent
{
    private const float Hurried = 3;

    /// <summary>The player has left the trial, or begins the next run.</summary>
    private bool isDone;

    public SimpleRewardListConfig reward { get; } = [.. reward.WithoutPvpScore];

    public Action? callBack2 { get; set; }

    public bool passed { get; set; }

    public TrialStageObject? stageObj { get; set; }

    protected abstract UIList RewardList { get; }

    private Transition trialPopAni => viewNode.GetTransition("trialPopAni")!;

    public override void CloseBtnEvent()
    {
        if (!Touchable)
            return;

        Touchable = false;
        Redeem(reward);
        foreach (var cell in RewardList.Children.OfType<ItemNode>())
        {
            if (cell.rewardCfg is { rewardType: SimpleRewardType.Resource })
                educationNode.runResourceCollectAnimation(cell);
        }

        isDone = true;
        callBack();
        base.CloseBtnEvent();
    }

    /// <summary>While the panels appear, the back key only hurries them, as a tap does, so that the player sees what he has got.</summary>
    public override void CloseWindowDoEvent(Action action)
    {
        if (viewNode.Touchable)
            base.CloseWindowDoEvent(action);
        else
            trialPopAni.TimeScale = Hurried;
    }

    public void Leave()
    {
        if (!isDone)
        {
            isDone = true;
            educationData.CountNow(reward);
            callBack();
        }

        HideImmediately();
    }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.GetChild<Graph>("touchGraph")!.Clicked.Add(CloseBtnEvent);
        viewNode.GetChild<Button>("quitBtn")!.Clicked.Add(CloseBtnEvent);
        Clicked.Add(() => trialPopAni.TimeScale = Hurried);
        RewardList.FillRewards(reward);
    }

    protected override void DoShowAnimation()
    {
        Backdrop.Set(0);
        viewNode.Touchable = false;
        trialPopAni.TimeScale = 1.3f;
        trialPopAni.SetHook("showModal", () => Backdrop.FadeTo(BackgroundAlpha));
        trialPopAni.Play(onAniComplete);
        OnShown();
    }

    protected virtual void onAniComplete()
    {
        viewNode.Touchable = true;
        Redeem(reward);
    }

    /// <summary>Starts the next run.</summary>
    protected void PlayAgain() => viewNode.GetTransition("clickAni")!.Play(() =>
    {
        PayForRun();
        enterNextTrial();
    });

    /// <summary>Called in the frame in which the run is saved, so that nothing is lost if the game ends before.</summary>
    protected virtual void PayForRun() { }

    protected virtual void enterNextTrial()
    {
        isDone = true;
        educationData.CountNow(reward);
        ClosePopupWindow(CheckPopup);
        callBack2?.Invoke();
    }
}
