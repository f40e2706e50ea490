/*
 * Binds a row to one task: reload stores the task, listens to it and its owner, then draws
 * everything. Afterwards a count redraws only the bar and description, while a reset or completion
 * redraws the whole row.
 */
using EducationUI;

namespace HDCommonUI;

/// <summary>The row of a task: what to do, the progress, and the reward.</summary>
public sealed partial class HDTaskCellNode
{
    private EducationNode educationNode = null!;
    private ChainedTask taskData = null!;

    public void reload(EducationNode educationNode, ChainedTask taskData, bool guides)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.taskData) = (educationNode, taskData);
        hasGuide.SelectedIndex = guides && educationNode.hadGuideTaskTypeList.Contains(taskData.taskType) ? 1 : 0;
        isDaily.SelectedIndex = taskData.config.resetType == UpdateTimeType.Day ? 1 : 0;
        Scope.Listen(taskData, it =>
        {
            it.statAction += _ => reloadProgressBar();
            it.resetAction += _ => reloadView();
            it.completeAction += _ => reloadView();
        });
        // PayOf depends on whether the owner still takes points, so a changed count can alter the
        // reward shown.
        Scope.Listen(taskData.Owner, it => it.changeCountAction += _ => ShowPay());
        reloadView();
    }

    protected override void OnCreated()
    {
        // Attached once per row; the handlers read the fields when tapped, so they act on the task
        // of the latest reload.
        btn.Clicked.Add(onClickAction);
        goBtn.Clicked.Add(() => educationNode.doHDTaskGuideAction(taskData.taskType));
    }

    private void reloadView()
    {
        ShowPay();
        nameLabel.Text = taskData.name;
        // The index starts at 0 and is capped: of 3 steps, index 0 gives "1/3" and index 3 still
        // "3/3".
        stepLabel.Text = taskData.config.list.Count is > 1 and var steps ? $"{Math.Min(taskData.index + 1, steps)}/{steps}" : "";
        status.SelectedPage = TaskRows.PageOf(taskData.status);
        slip.ShowSlip(taskData.Owner, taskData.status);
        reloadProgressBar();
    }

    private void ShowPay() => rewardItemNode.reload(educationNode.mainData.PayOf(taskData));

    private void reloadProgressBar()
    {
        progressBar.ShowProgress(taskData.count, taskData.singleConfig.count);
        descLabel.Text = taskData.desc;
    }

    private void onClickAction()
    {
        if (taskData.status != TaskStatus.Complete)
            return;

        // Runs before the claim, while the icon still shows this step's pay.
        educationNode.runResourceCollectAnimation(rewardItemNode);
        taskData.ClaimThrough(educationNode.mainData);
    }
}
