using TrialUI;

namespace Game.Modes;

/// <summary>The result of a run for a score: the player leaves or tries again for one ticket.</summary>
/// <param name="energyId">The energy of the trial's tickets; <paramref name="ticket"/> is the resource that represents them.</param>
public abstract class ScoredTrialResultWindow<TMain, TView>(SimpleRewardListConfig reward, Action callBack, int energyId, int ticket)
    : RunResultWindow<TMain, TView>(reward, callBack) where TMain : UIComponent where TView : UIComponent
{
    private TrialRetryBtn retryBtn => viewNode.GetChild<TrialRetryBtn>("retryBtn")!;

    protected int Tickets => educationData.totalEnergy(energyId);

    protected string TicketIcon => Resource.getResourceIcon(ticket);

    /// <summary>False if the trial has closed while the player looks at the result.</summary>
    protected virtual bool CanRetry => true;

    protected override void OnInit()
    {
        base.OnInit();
        Scope.Listen(educationData.energyBasicData(energyId), it => it.onChangeCountEvent += reloadRetryBtn);
        retryBtn.Clicked.Add(onClickRetryBtn);
        retryBtn.Icon = TicketIcon;
        reloadRetryBtn();
    }

    /// <summary>Shows the player's place, and how many places he has gained with this run.</summary>
    /// <param name="rank">0 if unknown. Once the trial has closed, none is on its way.</param>
    /// <param name="startRank">His place before the run; 0 for none.</param>
    protected void ShowRank(TextField rankLabel, TextField rankDeltaLabel, int rank, int startRank)
    {
        var climbed = rank > 0 && startRank > 0 ? startRank - rank : 0;
        rankLabel.Text = rank > 0 ? $"{rank}" : LocalizedUtils.StringForKey(CanRetry ? "获取中.." : "暂无排名");
        rankDeltaLabel.Visible = climbed > 0;
        rankDeltaLabel.Text = LocalizedUtils.Format("(<img src='ui://TrialUI/upArrow' />{0})", climbed);
    }

    protected virtual void reloadRetryBtn()
    {
        retryBtn.countLabel.Text = $"{Tickets}/1";
        retryBtn.isEnough.SelectedIndex = Tickets > 0 ? 1 : 0;
    }

    protected bool CanRetryOrTell()
    {
        if (CanRetry)
            return true;

        Toast.Show("当前副本不开放");
        reloadRetryBtn();
        return false;
    }

    private void onClickRetryBtn()
    {
        if (!Touchable)
            return;

        if (!CanRetryOrTell())
            return;

        if (Tickets < 1)
        {
            educationNode.ResourceNotEnough(ticket);
            return;
        }

        ChooseSuit(PlayAgain);
    }

    protected override void PayForRun() => educationData.costEnergy(energyId, 1);

    /// <param name="go">Starts the next run.</param>
    protected void ChooseSuit(Action go)
    {
        Touchable = false;
        var hero = educationNode.battleObject.hero;
        hero.clearTech(); // the choice shows what he has without the last run's picks
        hero.clearBuff();
        educationNode.tryShowTrialSuitChoose(stageObj!.trialData, _ => Go(), () => Touchable = true);

        void Go()
        {
            if (CanRetryOrTell())
                go();
            else
                Touchable = true;
        }
    }
}
