using EducationUI;

namespace TaskUI;

/// <summary>A chest on the activity bar. A tap claims it if it is ready; otherwise it shows or hides the content.</summary>
public partial class TaskStageChestNode
{
    /// <summary>Seconds until the chest lights up, so that the bar can reach it first.</summary>
    private const float OpenDelay = 1.1f;

    private EducationNode mainNode = null!;
    private TaskObject taskObj = null!;
    private TaskStageData taskStageData = null!;

    public void reload(EducationNode mainNode, TaskObject taskObj, TaskStageData taskStageData)
    {
        Scope.Renew(mainNode);
        (this.mainNode, this.taskObj, this.taskStageData) = (mainNode, taskObj, taskStageData);
        Scope.Listen(taskStageData, it =>
        {
            it.resetAction += _ => reloadView();
            it.claimAction += _ => reloadView();
            it.completeAction += _ => Scope.After(OpenDelay, reloadView);
        });
        taskCountLabel.Text = $"{taskStageData.config.count}";
        rewardNode.reload(mainNode, taskStageData);
        reloadView();
    }

    public void reloadView() => status.SelectedPage = taskStageData.status switch
    {
        TaskStageStatus.Lock => "Lock",
        TaskStageStatus.Unlock => "Unlock",
        _ => "Claim",
    };

    protected override void OnCreated() => Clicked.Add(OnTap);

    private void OnTap()
    {
        if (mainNode.mainData.claimTaskStage(taskObj, taskStageData) is { } reward)
        {
            maskPage.SelectedIndex = 0;
            PopupManager.Instance.ShowWindow(new RewardWindow(reward));
            return;
        }

        maskPage.SelectedIndex = 1 - maskPage.SelectedIndex;
        Parent!.Parent!.AddChild(Parent); // in front of the other chests
    }
}
