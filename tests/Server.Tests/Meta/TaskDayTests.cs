namespace Server.Tests;

public sealed class TaskDayTests : GameTest
{
    private static TaskDataRoot Daily => Hub.dailyTaskObj.dataRoot;

    private static TaskData Login => Daily.dataList.Single(task => task.taskType == TaskType.DTMRDL);

    private static SpecTaskData Blessing => Hub.specTaskDataRoot.dataList[0];

    [Fact]
    public void A_claim_and_a_blessing_outlast_a_restart_and_midnight_renews_the_task_in_the_running_game()
    {
        LaunchAs(SamplePlayer.Mid);
        PlayUntil(() => Login.status == TaskStatus.Complete);
        Hub.claimTask(Hub.dailyTaskObj, Login);
        Hub.staySpecTask(Blessing);
        Hub.addSpecTaskAds(Blessing);
        var (rate, end) = (Blessing.rate, Blessing.timeObject.targetTime);
        Play(1);

        ComeBack(TimeSpan.FromMinutes(1));
        Play(1);
        Assert.Equal((TaskStatus.Claim, 1), (Login.status, Daily.basic.count));
        Assert.Equal((rate, end, 1), (Hub.specTaskGetCoinRate, Blessing.timeObject.targetTime, Blessing.ads.count));

        Skip(TimeSpan.FromDays(1));
        PlayUntil(() => Login.status == TaskStatus.Complete);
        Assert.Equal(0, Daily.basic.count);
    }
}
