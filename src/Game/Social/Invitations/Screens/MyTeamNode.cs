/*
 * Shows the invitee slots, the invitation code and, if the config has a team reward, its items,
 * progress and claim button. reload binds the node to a form; from then on reloadMyTeam redraws
 * from form.Root at each RecordApplied or claimCallRewardEvent, so the node holds no progress of
 * its own. A tap on the claim button runs onClickGetBtn, which claims, redraws and passes the
 * result to educationNode.
 */
using EducationUI;

namespace CallUI;

/// <summary>The slots of the player's invitees, below the team reward or, in an event without one, his code.</summary>
public sealed partial class MyTeamNode
{
    private EducationNode educationNode = null!;
    private CallForm form = null!;

    public void reload(EducationNode educationNode, CallForm form, Action copyInvitation)
    {
        // Must come before the Scope calls below, which register their handlers on the renewed
        // scope.
        Scope.Renew(educationNode);
        (this.educationNode, this.form) = (educationNode, form);
        var config = form.Root.config;
        bg.Url = form.Picture("Team");
        hasGoal.SelectedIndex = config.HasTeamReward ? 1 : 0;
        tipsLabel.Text = LocalizedUtils.Format("传授玩家中有{0}个人达到{1}关可领取", config.setMaxStageNum, config.setMaxStage);
        Scope.On(codeNode.Clicked, copyInvitation);
        Scope.On(getBtn.Clicked, onClickGetBtn);
        Scope.Listen(form.Root, it => it.RecordApplied += reloadMyTeam);
        Scope.Listen(educationNode.mainData, it => it.claimCallRewardEvent += _ => reloadMyTeam());
        reloadMyTeam();
    }

    private void reloadMyTeam()
    {
        var root = form.Root;
        list.Fill(root.setUserList, (CallPlayerRewardCellNode cell, CallRewardData slot) => cell.reload(educationNode, form, slot));
        codeNode.codeLabel.Text = root.code ?? "";
        if (!root.config.HasTeamReward)
            return;

        rewardList.FillRewards(root.config.setMaxStageReward, root.setMaxStageClaimReward);
        progressBar.ShowProgress(root.setMaxStageCount, root.config.setMaxStageNum);
        // Claimed is tested first, so a claimed reward doesn't show as unlocked while the goal is
        // still met.
        status.SelectedPage = root.setMaxStageClaimReward ? "claimed" : root.HasReachedTeamGoal ? "unlocked" : "locked";
    }

    private void onClickGetBtn()
    {
        // The button is wired in every state, so the goal is checked again here. A claim that
        // gives null ends without a redraw.
        if (!form.Root.HasReachedTeamGoal || educationNode.mainData.claimSetMaxStageReward(form) is not { } given)
            return;

        reloadMyTeam();
        educationNode.onClaimReward(given);
    }
}
