/*
 * Plays the forge event through in preview steps, from the entrance test to the shops. The steps
 * share the running event's data and build on each other: each reports statistics to the hub,
 * claims the tasks these complete, then shows the result in the window on top. Data() needs a
 * running event.
 */
namespace Game.Events;

public sealed class XTJTrialPreview : EventPreview
{
    public XTJTrialPreview() : base(6)
    {
        Open("the test", () => new XTJTrialWindow(Data()));
        Step("two of three passed", () =>
        {
            Hub.statXL(new TaskParameters(3));
            // A locked task does not count, so task 1 must be claimed before the report meant for
            // task 2.
            Pass(1);
            Hub.statSJZB();
            Pass(2);
            Top<XTJTrialWindow>().Page<TicketUI.TicketTaskNode>()!.ShowNext();
        });
        Step("the day's work", () =>
        {
            Hub.statJBBOSS(new TaskParameters(2));
            // The daily tasks unlock only when the whole test is claimed, so their reports come
            // after this.
            Pass(3);
            Hub.statJBBOSS(new TaskParameters(5));
            Hub.statCQBX();
            Hub.statTG(new TaskParameters(12));
            Hub.claimTicketTask(Data(), Tasks().dailyTasks[4]);
            Data().taskData.Milestones!.addCompletionCount(9);
            Top<XTJTrialWindow>().Page<TicketUI.TicketTaskNode>()!.ShowNext();
        });
        Step("what tokens buy", () => Top<XTJTrialWindow>().ShowTab(HDModule.Exchange));
        Step("its packs", () => Top<XTJTrialWindow>().ShowTab(HDModule.Pack));
    }

    private XTJTrialData Data() => Hub.activeXtjTrialData!;

    private XTJTrialTaskData Tasks() => (XTJTrialTaskData)Data().taskData;

    private void Pass(int task) => Hub.claimTicketTask(Data(), Tasks().qualificationTasks[task]);
}
