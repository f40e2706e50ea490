using CommonUI;
using EducationUI;

namespace Game.Social;

/// <summary>A friend task. Its button claims it, or shares an invitation if the task needs one.</summary>
public abstract class FriendTaskRow : UIComponent
{
    private EducationNode mainNode = null!;
    private FriendTaskData taskData = null!;

    private UIList Rewards => GetChild<UIList>("rewardList")!;

    protected override void OnCreated() => GetChild("btn")!.Clicked.Add(OnTap);

    public void reload(EducationNode mainNode, FriendTaskData taskData)
    {
        Scope.Renew(mainNode);
        (this.mainNode, this.taskData) = (mainNode, taskData);
        Scope.Listen(taskData, it =>
        {
            it.statAction += _ => reloadView();
            it.claimAction += _ => reloadView();
            it.completeAction += _ => reloadView();
        });
        reloadView();
    }

    private void reloadView()
    {
        GetChild("descLabel")!.Text = taskData.desc;
        GetChild<ProgressBar>("progressBar")!.ShowProgress(taskData.count, taskData.config.count);
        Rewards.FillRewards(taskData.config.reward.rewardList);
        GetController("status")!.SelectedPage = taskData.status switch
        {
            TaskStatus.Unlock => taskData.taskType == TaskType.YQHY ? "locked" : "running",
            TaskStatus.Complete => "complete",
            _ => "claimed",
        };
    }

    private void OnTap()
    {
        if (taskData.status == TaskStatus.Unlock)
            mainNode.inviteByDeeplink();
        else if (taskData.status == TaskStatus.Complete)
            Claim();
    }

    private void Claim()
    {
        mainNode.mainData.claimFriendTask(taskData);
        mainNode.ShowWonReward(taskData.config.reward, Rewards.GetItem(0)!);
    }
}
