using CommonUI;
using TrialUI;

namespace Game.Modes;

/// <summary>After a run for a score: its panels come in one by one, and the player goes back or tries again for one ticket.</summary>
/// <param name="callBack">The player goes back.</param>
/// <param name="energyId">The tickets of the trial; <paramref name="ticket"/> is the resource that stands for them.</param>
public abstract class ScoredTrialResultWindow<TMain, TView>(SimpleRewardListConfig reward, Action callBack, int energyId, int ticket)
    : BattleWindow<TMain, TView>, ITrialResultWindow where TMain : UIComponent where TView : UIComponent
{
    /// <summary>Without the score, which has a panel of its own.</summary>
    public SimpleRewardListConfig reward { get; } =
        [.. reward.Where(static one => one is not { rewardType: SimpleRewardType.Resource, rewardId: Resource.PvpScore })];

    public Action? callBack2 { get; set; }

    public bool passed { get; set; }

    public TrialStageObject? stageObj { get; set; }

    protected abstract UIList RewardList { get; }

    private TrialRetryBtn retryBtn => viewNode.GetChild<TrialRetryBtn>("retryBtn")!;

    private Transition trialPopAni => viewNode.GetTransition("trialPopAni")!;

    private int Tickets => educationData.totalEnergy(energyId);

    public override void CloseBtnEvent()
    {
        if (!Touchable)
            return;

        Touchable = false;
        foreach (var cell in Enumerable.Range(0, RewardList.ItemCount).Select(RewardList.GetItem).OfType<ItemNode>())
        {
            if (cell.rewardCfg is { rewardType: SimpleRewardType.Resource })
                educationNode.runResourceCollectAnimation(cell);
        }

        callBack();
        base.CloseBtnEvent();
    }

    protected override void OnInit()
    {
        base.OnInit();
        Scope.Listen(educationData.energyBasicData(energyId), it => it.onChangeCountEvent += reloadRetryBtn);
        viewNode.GetChild<Graph>("touchGraph")!.Clicked.Add(CloseBtnEvent);
        viewNode.GetChild<Button>("quitBtn")!.Clicked.Add(CloseBtnEvent);
        retryBtn.Clicked.Add(onClickRetryBtn);
        retryBtn.Icon = Resource.getResourceIcon(ticket);
        Clicked.Add(() => trialPopAni.TimeScale = 3);
        RewardList.Fill(reward, static (ItemNode cell, SimpleRewardConfig one) => cell.reload(one));
        reloadRetryBtn();
    }

    protected override void DoShowAnimation()
    {
        Backdrop.Set(0);
        viewNode.Touchable = false;
        trialPopAni.TimeScale = 1.3f;
        trialPopAni.SetHook("showModal", () => Backdrop.FadeTo(BackgroundAlpha, 7 / 30f));
        trialPopAni.Play(onAniComplete);
        OnShown();
    }

    protected virtual void onAniComplete() => viewNode.Touchable = true;

    private void reloadRetryBtn()
    {
        retryBtn.countLabel.Text = $"{Tickets}/1";
        retryBtn.isEnough.SelectedIndex = Tickets > 0 ? 1 : 0;
    }

    private void onClickRetryBtn()
    {
        if (!Touchable)
            return;

        if (Tickets < 1)
        {
            educationNode.ResourceNotEnough(ticket);
            return;
        }

        Touchable = false;
        educationNode.tryShowTrialSuitChoose(stageObj!.trialData, continueRetryAfterSuitChoose, () => Touchable = true);
    }

    private void continueRetryAfterSuitChoose(bool hadChooseSuit)
    {
        educationData.costEnergy(energyId, 1);
        viewNode.GetTransition("clickAni")!.Play(enterNextTrial);
    }

    private void enterNextTrial()
    {
        ClosePopupWindow(CheckPopup);
        callBack2?.Invoke();
    }
}
