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

    [Fact]
    public void What_he_has_reached_in_a_week_and_not_taken_comes_by_mail()
    {
        LaunchAs(SamplePlayer.Mid);
        var week = Hub.weekTaskObj.dataRoot;
        Hub.ClaimAllTasks();
        var open = week.dataList.FindAll(static task => task.status == TaskStatus.Unlock);
        var chests = week.basic.stageList.FindAll(static chest => chest.status == TaskStageStatus.Lock);
        Assert.All(open, static task => task.complete());
        var gems = open.SelectMany(static task => task.reward).Concat(chests.SelectMany(static chest => chest.config.reward)).Where(IsGems)
            .Sum(static one => one.count);

        ComeBack(TimeSpan.FromDays(7));
        var mail = Hub.rewardMailData.instanceDatas.Find(static one => one.name == "每週任務補發")!;
        Assert.Equal(gems, mail.rewardList.Single(IsGems).count);
        Assert.Contains(mail.rewardList, static one => one is { rewardType: SimpleRewardType.Resource, rewardId: Resource.Key4 });
        Assert.DoesNotContain(Hub.weekTaskObj.dataRoot.dataList, static task => task.status == TaskStatus.Complete);

        static bool IsGems(SimpleRewardConfig one) => one is { rewardType: SimpleRewardType.Resource, rewardId: Resource.Gem };
    }
}
