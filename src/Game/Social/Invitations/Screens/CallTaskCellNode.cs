/*
 * Shows one task with its progress and reward, and claims it on a click. reload binds the cell to
 * a task and listens to its events: progress redraws only the bar and the description, while a
 * reset, a completion or the last claim redraws everything.
 */
using EducationUI;

namespace CallUI;

/// <summary>A task for invited players. Each of its steps pays the same rewards.</summary>
public sealed partial class CallTaskCellNode
{
    private EducationNode educationNode = null!;
    private CallForm form = null!;
    private HDTaskData taskData = null!;
    private SimpleRewardListConfig rewardConfig = null!;

    public void reload(EducationNode educationNode, CallForm form, HDTaskData taskData, SimpleRewardListConfig rewardConfig)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.form, this.taskData, this.rewardConfig) = (educationNode, form, taskData, rewardConfig);
        Scope.Listen(taskData, it =>
        {
            it.statAction += _ => reloadProgressBar();
            it.resetAction += _ => reloadView();
            it.completeAction += _ => reloadView();
            it.allClaimAction += _ => reloadView();
        });
        reloadView();
    }

    protected override void OnCreated() => btn.Clicked.Add(onClickAction);

    private void reloadView()
    {
        rewardList.FillRewards(rewardConfig, taskData.status == TaskStatus.AllClaim);
        nameLabel.Text = taskData.name;
        // The pages are named for the reward and not for the task: a task in progress has the
        // status Unlock but shows "locked", and a completed one shows "unlocked".
        status.SelectedPage = taskData.status switch { TaskStatus.Unlock => "locked", TaskStatus.Complete => "unlocked", _ => "claimed" };
        reloadProgressBar();
    }

    private void reloadProgressBar()
    {
        progressBar.ShowProgress(taskData.count, taskData.singleConfig.count);
        descLabel.Text = taskData.desc;
    }

    private void onClickAction()
    {
        // The handler stays on the button in every status, so this check keeps unfinished and
        // fully claimed tasks from paying.
        if (taskData.status != TaskStatus.Complete)
            return;

        // Created once and used twice, so that the window shows the very rewards that were
        // claimed.
        var given = educationNode.mainData.instantiateReward(rewardConfig);
        educationNode.mainData.claimHDTaskByReward(taskData, form.Event, given);
        PopupManager.Instance.ShowWindow(new RewardWindow(given));
    }
}
