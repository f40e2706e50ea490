using EducationUI;

namespace ClanUI;

/// <summary>A task of the player's own: he starts it, waits, and claims its reward.</summary>
public partial class ClanPerTaskCellNode : ClanTaskCell
{
    private ClanPerTaskData taskData = null!;

    protected override void OnCreated() => btn.Clicked.Add(btnEvent);

    public void reload(EducationNode educationNode, ClanPerTaskData taskData)
    {
        Begin(educationNode, taskData.config);
        this.taskData = taskData;
        titleLabel.Text = LocalizedUtils.StringForKey(taskData.config.name);
        descLabel.Text = LocalizedUtils.StringForKey(taskData.config.desc);
        Scope.Listen(taskData, it =>
        {
            it.prepareAction += ShowAnew;
            it.cooldownAction += ShowAnew;
            it.canClaimAction += ShowAnew;
            it.refreshAction += ShowAnew;
            it.cooldownUpdateAction += _ => reloadView();
            it.refreshUpdateAction += _ => reloadView();
        });
        ShowAnew(taskData);
    }

    private static string Clock(int seconds) => DateTimeFormatter.ClockHour.GetFormatString(seconds);

    private void ShowAnew(ClanPerTaskData task)
    {
        reloadRewardConfig(task.config.reward.getReward(educationData.chapterData!.maxStage + 1));
        reloadView();
    }

    private void reloadView()
    {
        var (takes, left) = (taskData.config.cooldown, Math.Max(0, taskData.targetTime - NTPManager.Instance.time));
        switch (taskData.status)
        {
            case ClanPerTaskStatus.Start:
                status.SelectedPage = "locked";
                progressBar.Show(0, takes, LocalizedUtils.Format("需要时间:{0}", Clock(takes)));
                break;
            case ClanPerTaskStatus.CanClaim:
                status.SelectedPage = "unlocked";
                progressBar.Show(takes, takes, LocalizedUtils.StringForKey("已完成"));
                break;
            case ClanPerTaskStatus.Cooldown or ClanPerTaskStatus.Refresh:
                var whole = taskData.status == ClanPerTaskStatus.Cooldown ? takes : taskData.config.refreshTime;
                status.SelectedPage = "refresh";
                progressBar.Show(whole - left, whole, LocalizedUtils.Format("剩余时间:{0}", Clock(left)));
                break;
        }
    }

    private void btnEvent()
    {
        if (taskData.status == ClanPerTaskStatus.Start)
        {
            educationData.setCooldownClanPerTask(taskData);
        }
        else if (educationData.claimClanPerTask(taskData))
        {
            taskData.setStart();
            Pay(RewardChannel.ClanPerTask);
        }
    }
}
