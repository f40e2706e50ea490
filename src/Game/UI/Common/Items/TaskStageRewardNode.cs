using EducationUI;

namespace CommonUI;

/// <summary>The rewards of a stage of tasks: one or two in a row, more of them on a panel.</summary>
public partial class TaskStageRewardNode
{
    public EducationNode? mainNode { get; private set; }

    public TaskStageData? taskStageData { get; private set; }

    public void reload(EducationNode mainNode, TaskStageData taskStageData)
    {
        reload(mainNode, taskStageData.config.reward);
        this.taskStageData = taskStageData;
    }

    public void reload(EducationNode mainNode, SimpleRewardListConfig reward)
    {
        (this.mainNode, taskStageData) = (mainNode, null);
        if (reward.count == 1)
        {
            countPage.SelectedPage = "one";
            itemNode.reload(reward[0]);
        }
        else if (reward.count == 2)
        {
            countPage.SelectedPage = "two";
            itemNode1.reload(reward[0]);
            itemNode2.reload(reward[1]);
        }
        else if (reward.count > 2)
        {
            countPage.SelectedPage = "more";
            list.FillRewards(reward);
            list.ResizeToFit();
        }
    }

    public override void Dispose()
    {
        taskStageData = null;
        base.Dispose();
    }

    protected override void OnCreated() => itemNode.Touchable = false;
}
