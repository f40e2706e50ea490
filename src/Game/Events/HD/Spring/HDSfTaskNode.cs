using EducationUI;
using HDCommonUI;

namespace HDUI;

/// <summary>The tasks that give matches, and the row that sells them.</summary>
public sealed partial class HDSfTaskNode : EventPage<HDData>
{
    protected override void Show()
    {
        var tasks = Event.currData!.taskList
            .Select(task => EventRow.Of<HDSfTaskCellNode>(HDSfTaskCellNode.URL, row => row.reload(educationNode, task)));
        EventRow.Fill(taskList, [.. tasks, EventRow.Of<HDExchangeNode>(HDExchangeNode.URL, row => row.reload(educationNode, Event))]);
        ShowRest(taskList);

        var run = Event.openData!;
        Scope.EverySecond(() => titleLabel.Text = LocalizedUtils.Format("新春每日福利({0}/{1}天)", run.Day, run.Days));
    }
}

/// <summary>One of the tasks. Besides its matches, each gives trial tickets.</summary>
public sealed partial class HDSfTaskCellNode
{
    public void reload(EducationNode educationNode, HDTaskData taskData)
    {
        Scope.Renew(educationNode);
        Scope.Listen(taskData, it =>
        {
            it.statAction += _ => reloadView();
            it.resetAction += _ => reloadView();
            it.completeAction += _ => reloadView();
        });
        Scope.On(btn.Clicked, Claim);
        reloadView();

        void reloadView()
        {
            descLabel.Text = taskData.desc;
            itemList.FillRewards([educationNode.mainData.PayOf(taskData), .. taskData.Extra], taskData.status == TaskStatus.AllClaim);
            progressBar.ShowProgress(taskData.count, taskData.singleConfig.count);
            status.SelectedPage = TaskRows.PageOf(taskData.status);
        }

        void Claim()
        {
            if (taskData.status != TaskStatus.Complete)
                return;

            SimpleRewardListConfig paid = [educationNode.mainData.PayOf(taskData), .. taskData.Extra];
            taskData.ClaimThrough(educationNode.mainData);
            educationNode.onClaimReward(paid);
            reloadView();
        }
    }
}
