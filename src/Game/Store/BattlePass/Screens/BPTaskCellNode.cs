using EducationUI;

namespace BattlePassUI;

/// <summary>A task of the battle pass with its current step.</summary>
public partial class BPTaskCellNode
{
    public void reload(EducationNode educationNode, BPTaskData taskData)
    {
        Scope.Renew(educationNode);
        var step = taskData.singleConfig;
        (titleLabel.Text, descLabel.Text, rewardLabel.Text) = (taskData.name, taskData.desc, $"x{step.active}");
        status.SelectedPage = taskData.status switch
        {
            TaskStatus.Unlock => "unlock",
            TaskStatus.Complete => "complete",
            _ => "claimed",
        };
        Scope.Listen(taskData, it => it.statAction += _ => ShowProgress());
        Scope.On(btn.Clicked, () =>
            educationNode.runResourceCollectAnimation(resourceIcon, Resource.BPPoint, educationNode.mainData.claimBPTask(taskData)));
        ShowProgress();

        void ShowProgress() => (progressBar.Max, progressBar.Value) = (step.count, Math.Min(taskData.count, step.count));
    }
}
