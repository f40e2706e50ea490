using TrialUI;

namespace Game.Modes;

/// <summary>
/// The entrance of a trial for a score. It has no levels to choose from. Once the player enters, it ignores further taps.
/// </summary>
/// <param name="ticket">The resource that represents its tickets.</param>
public abstract class ScoredTrialWindow<TMain, TView>(TrialDataRoot trialDataRoot, int ticket) : BattleWindow<TMain, TView>
    where TMain : UIComponent where TView : UIComponent
{
    public TrialDataRoot trialDataRoot { get; } = trialDataRoot;

    public TrialData curTrialData => trialDataRoot.curTrialData!;

    protected override void OnInit()
    {
        base.OnInit();
        var enterBtn = viewNode.GetChild<TrialEnterBtn1>("enterBtn")!;
        enterBtn.reload(trialDataRoot);
        (enterBtn.Icon, enterBtn.cost) = (Resource.getResourceIcon(ticket), curTrialData.energy);
        enterBtn.Clicked.Add(onClickEnterBtn);
        viewNode.GetChild<TrialEnergyNode>("energyNode")!.reload(educationNode, ticket, trialDataRoot.config.energy);
    }

    /// <param name="boosts">The number of bonuses that each add the basic amount to every resource.</param>
    protected void ShowRewards(SimpleRewardListConfig rewards, int boosts)
    {
        foreach (var one in rewards.Where(one => boosts > 0 && one.rewardType == SimpleRewardType.Resource))
            one.addExtraCount(TrialStageObject.ExtraKey, one.count * boosts, null);
        var list = viewNode.GetChild<UIList>("rewardList")!;
        list.FillRewards(rewards);
        list.Scale = new Vector2(rewards.count < 4 ? 1 : 3.5f / rewards.count);
    }

    /// <summary>If not, the player is told why.</summary>
    protected virtual bool MayEnter()
    {
        if (educationNode.checkRewardChannelFobbiden(trialDataRoot.channel))
            return false;
        if (educationData.checkEnergyEnough(trialDataRoot.config.energy, curTrialData.energy))
            return true;

        educationNode.ResourceNotEnough(ticket);
        return false;
    }

    private void onClickEnterBtn()
    {
        if (!Touchable || !MayEnter())
            return;

        var level = curTrialData;
        educationNode.LeaveForTrial(level, this, () => viewNode.GetTransition("clickAni")!.Play(() => Enter(level)));
    }

    /// <summary>The battle closes this window when the run begins.</summary>
    private void Enter(TrialData level)
    {
        educationData.costEnergy(trialDataRoot.config.energy, level.energy);
        educationNode.EnterTrial(level);
    }
}
