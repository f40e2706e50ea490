/*
 * Scripts the task window for a sample player as a chain of steps. Each step builds on the state
 * that the earlier ones left: the blessing accepted in the second is sent into cooldown in the
 * third. The steps change the player's data through Hub and reach the open window through View.
 */
using TaskUI;

namespace Game.Meta;

/// <summary>The task window over a day: claims, a chest, a blessing from offer to cooldown, and the guiding hand.</summary>
public sealed class TaskPreview : PlayerPreview
{
    public TaskPreview() : base(SamplePlayer.Mid)
    {
        Open("the daily tasks", () => new TaskWindow());
        Step("four tasks claimed and a blessing accepted", () =>
        {
            foreach (var task in Hub.dailyTaskObj.dataRoot.dataList.Take(4))
            {
                // Completed by force first, so that the claim does not depend on how far the
                // sample player has come.
                task.complete();
                Hub.claimTask(Hub.dailyTaskObj, task);
            }

            Hub.claimTaskStage(Hub.dailyTaskObj, Hub.dailyTaskObj.dataRoot.basic.stageList[0]);
            Hub.staySpecTask(Blessing);
            View.dailyNode.stageNode.reloadView();
        });
        Step("a look into the last chest, the blessing over", () =>
        {
            View.dailyNode.stageNode.rewardNodes[^1].maskPage.SelectedIndex = 1;
            Blessing.cooldown(Blessing.config.cooldown);
            View.dailyNode.list.ScrollToItem(0);
        });
        Step("the weekly tasks and a look into a full chest", () =>
        {
            View.type.SelectedPage = "Week";
            View.weekNode.stageNode.rewardNodes[1].maskPage.SelectedIndex = 1;
        });
        Step("on the way to training", () => Main.doTaskGuideAction(TaskType.XL));
    }

    /// <summary>
    /// Looked up at each use, so the task window has to be open when a step reads it.
    /// </summary>
    private static TaskNode View => Top<TaskWindow>().viewNode;

    private static SpecTaskData Blessing => Hub.specTaskDataRoot.dataList[0];
}
