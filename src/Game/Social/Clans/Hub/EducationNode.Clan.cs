using Messages;

namespace EducationUI;

/// <summary>The player's contributions to a member task and their reward since the last notice.</summary>
public sealed class ClanMemberTaskStatObj(ClanMemTaskData taskData)
{
    public ClanMemTaskData taskData { get; } = taskData;

    public SimpleRewardListConfig reward { get; } = [];

    public double cnt { get; set; }

    /// <summary>What he had contributed this week. He may have left the clan before the notice is shown.</summary>
    public double WeekCount { get; set; }
}

/// <summary>Clan notices on the main screen: experience for contributions, gifts, and a changed role.</summary>
public partial class EducationNode
{
    private const float ClanMsgDelay = 0.5f;

    private readonly Queue<ClanMemberTaskStatObj> clanMemTaskStatObjs = new();
    private readonly Queue<ClanMessageModel> clanMsgs = new();
    private float _currentMsgDelay;

    public void showClanMemberTaskRewardWindowNow()
    {
        if (!clanMemTaskStatObjs.TryDequeue(out var added))
            return;

        var task = added.taskData;
        PopupManager.Instance.ShowWindow(new RewardWindow(added.reward)
        {
            title2 = LocalizedUtils.Format("你为门派协作任务{0}贡献了{1}次,获得门派贡献:",
                LocalizedUtils.StringForKey(task.config.name),
                StringConvert.colorString(ObjectConvert.toMPString(added.cnt), "#FF9F40")),
            extraDesc = LocalizedUtils.Format("本周已贡献{0}次,最多可贡献{1}次", added.WeekCount, task.config.eachLimit),
        });
        if (clanMemTaskStatObjs.Count > 0)
            PopupManager.Instance.AddPopupOption(PopupNodeOption.ClanMemberTaskRewardWindow);
    }

    private void startClan()
    {
        Scope.Listen(mainData, it =>
        {
            it.stateClanMemberTaskEvent += onStatClanMemberTask;
            it.donateReceiveSuccAction += donateReceiveSuccAction;
            it.clanTrialGetRewardSuccAction += clanTrialGetRewardSuccAction;
        });
        Scope.Listen(mainData.clanData, it => it.updateAction += clanUpdateActon);
        clanUpdateActon(mainData.clanData);
    }

    private void clanTrialGetRewardSuccAction(ClanData clanData)
    {
        // The next week's reward may arrive while the window of the last one is still closing.
        if (PopupManager.Instance.GetWindow(nameof(ClanUI.ClanTrialGetRewardMainNode)) is ClanTrialGetRewardWindow { IsTaken: false })
            return;

        PopupManager.Instance.clanTrialGetRewardWindow?.Dispose();
        PopupManager.Instance.clanTrialGetRewardWindow = new ClanTrialGetRewardWindow(clanData);
        Announce(PopupNodeOption.ClanTrialGetRewardWindow);
    }

    private void onStatClanMemberTask(ClanMemTaskData task, double count)
    {
        if (checkRewardChannelFobbiden(RewardChannel.ClanMemTask))
            return;

        var reward = mainData.instantiateReward(
            [new SimpleRewardConfig(SimpleRewardType.Resource, Resource.ClanExp, task.config.reward.clanExp * count)]);
        mainData.claimReward(reward, RewardChannel.ClanMemTask);

        var added = clanMemTaskStatObjs.FirstOrDefault(one => one.taskData == task);
        if (added == null)
            clanMemTaskStatObjs.Enqueue(added = new ClanMemberTaskStatObj(task));
        added.reward.add(reward);
        added.reward.merge();
        added.cnt += count;
        added.WeekCount = task.hadUploadCount + mainData.clanData.PendingOf(task);
        Announce(PopupNodeOption.ClanMemberTaskRewardWindow);
    }

    private void donateReceiveSuccAction(int equipmentId, int count) =>
        Toast.Show("盟友给您捐赠了{0}个{1}！", count, mainData.equipmentDataRoot.getData(equipmentId)?.chipName);

    /// <summary>Removes the messages from the record, so that each is shown once however often the record is applied.</summary>
    private void clanUpdateActon(ClanData clanData)
    {
        foreach (var message in clanData.model?.Msgs ?? [])
            clanMsgs.Enqueue(message);
        clanData.model?.Msgs.Clear();
    }

    private void updateClan(float dt)
    {
        if (clanMsgs.Count == 0 || (_currentMsgDelay += dt) < ClanMsgDelay)
            return;

        _currentMsgDelay = 0;
        if (clanMsgs.Dequeue().getMsg() is { } text)
            Toast.ShowText(text);
    }
}
