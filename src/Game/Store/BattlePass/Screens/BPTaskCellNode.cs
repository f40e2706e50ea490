/*
 * Shows one task's current step with its points and progress, and claims it at a click.
 */
using EducationUI;

namespace BattlePassUI;

/// <summary>A task of the battle pass with its current step.</summary>
public partial class BPTaskCellNode
{
    public void reload(EducationNode educationNode, BPTaskData taskData)
    {
        Scope.Renew(educationNode);
        // Stays fixed until the next reload; after a claim, BPNode refills its list on
        // bpTaskClaimEvent, which brings the next step.
        var step = taskData.singleConfig;
        (titleLabel.Text, descLabel.Text, rewardLabel.Text) = (taskData.name, taskData.desc, $"x{step.active}");
        status.SelectedPage = TaskRows.PageOf(taskData.status);
        Scope.Listen(taskData, it => it.statAction += _ => ShowProgress());
        // The claim runs first, as an argument, and its points feed the animation; an uncompleted
        // task gives 0.
        Scope.On(btn.Clicked, () =>
            educationNode.runResourceCollectAnimation(resourceIcon, Resource.BPPoint, educationNode.mainData.claimBPTask(taskData)));
        ShowProgress();

        void ShowProgress() => progressBar.ShowProgress(taskData.count, step.count);
    }
}
