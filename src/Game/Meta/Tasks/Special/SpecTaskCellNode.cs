/*
 * Shows one special task and passes the player's clicks on to it. The cell is bound to a task by
 * reload, after which the task's events repaint it and its timer refreshes only the time labels.
 * Accepting and extending go through the player's data, which also saves them.
 */
using EducationUI;

namespace TaskUI;

/// <summary>A special task ("blessing") in the daily list: to accept, to extend by a tea break, or to wait for.</summary>
public partial class SpecTaskCellNode
{
    private const int RulesFontSize = 44;

    /// <summary>
    /// These three are set by reload, which must run before a click is handled.
    /// </summary>
    private EducationNode mainNode = null!;
    private SpecTaskData taskData = null!;
    private AdsUtils adsUtils = null!;

    public void reload(EducationNode mainNode, SpecTaskData taskData)
    {
        // Renewed before anything is registered below, so that the listeners, badge and ads belong
        // to the new binding.
        Scope.Renew(mainNode);
        (this.mainNode, this.taskData) = (mainNode, taskData);
        Scope.Listen(taskData, it =>
        {
            it.unlockAction += _ => reloadView();
            it.stayAction += _ => reloadView();
            it.cooldownAction += _ => reloadView();
        });
        Scope.Listen(taskData.timeObject, it => it.updateEvent += updateEvent);
        Scope.BindBadge(RedPointKey.SpecTask + taskData.id, node.badge.badge);
        AdsButtonObj.RegisterAdsButton(node.btn);
        adsUtils = Scope.AddAds(AdsScene.SCENE_SPECTASK_TIME, playAdsResult);
        adsUtils.adShow();
        node.nameLabel.Text = LocalizedUtils.StringForKey(taskData.config.name);
        reloadView();
    }

    public void reloadView()
    {
        // Null while the task is locked, or if its resource id isn't in the table; the cell then
        // keeps its previous look.
        if (taskData.singleConfig?.resource is not { } resource)
            return;

        node.type.SelectedPage = resource.type;
        // The cell and its button share page names. A task without an ads entry has a limit of 0,
        // so 0 >= 0 makes it "stayWithoutAds" from the start.
        node.status.SelectedPage = node.btn.status.SelectedPage = taskData.status switch
        {
            SpecTaskStatus.Cooldown => "cooldown",
            SpecTaskStatus.Stay => taskData.ads.max ? "stayWithoutAds" : "stayWithAds",
            _ => "unlock",
        };
        node.descLabel.Text = taskData.status == SpecTaskStatus.Cooldown ? taskData.cooldownDesc : taskData.desc;
        node.btn.adsTitle.Text = $"+{DateTimeFormatter.Default.GetFormatString(taskData.config.ads.time)}";
        // Fills the time labels at once instead of at the timer's next update.
        updateEvent(taskData.RemainTime);
    }

    public void updateEvent(int remainTime)
    {
        var minutes = DateTimeFormatter.ClockMinute.GetFormatString(remainTime);
        node.timeLabel.Text = taskData.ads.max ? minutes : LocalizedUtils.Format("生效中：{0}", minutes);
        node.btn.timeLabel.Text = DateTimeFormatter.ClockHour.GetFormatString(remainTime);
    }

    protected override void OnCreated()
    {
        // Attached once here, since reload may run repeatedly and would add the handlers again.
        node.btn.Clicked.Add(onBtnEvent);
        node.infoBtn.Clicked.Add(ShowRules);
    }

    private void ShowRules()
    {
        var rules = LocalizedUtils.Format(
            "1.接受神秘祝福即可获得对应的祝福增益\n2.祝福持续期间，推进关卡时击杀敌人所获得的资源数量提升。\n可以看广告延长祝福时间，最多可观看{0}次\n3.祝福结束后，需要等待{1}才会出现下一个神秘祝福",
            taskData.config.ads.count,
            DateTimeFormatter.Default2Unit.GetFormatString(taskData.config.cooldown));
        var title = LocalizedUtils.StringForKey("系统规则");
        PopupManager.Instance.ShowWindow(new SimpleAlertWindow(title, rules, SimpleAlertWindowType.NoBtn)
        {
            alignType = Align.Start,
            fontSize = RulesFontSize,
        });
    }

    private void onBtnEvent()
    {
        // The limit on extensions is checked here because addTimeByAds doesn't check it. During a
        // cooldown a click does nothing.
        if (taskData.status == SpecTaskStatus.Unlock)
            mainNode.mainData.staySpecTask(taskData);
        else if (taskData is { status: SpecTaskStatus.Stay, ads.max: false })
            adsUtils.btnEvent();
    }

    private void playAdsResult(bool result)
    {
        if (!result)
            return;

        mainNode.mainData.addSpecTaskAds(taskData);
        // Needed because extending a running boost raises no event. After a cooldown stayAction
        // does fire, but before the tea break is counted, so that repaint still sees the old
        // count.
        reloadView();
    }
}
