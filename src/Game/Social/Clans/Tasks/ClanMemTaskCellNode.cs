using EducationUI;

namespace ClanUI;

/// <summary>A goal of the whole clan. It leads to the place where the player can contribute, and pays when it is reached.</summary>
public partial class ClanMemTaskCellNode : ClanTaskCell
{
    private const int GearChestTask = 4, WeaponChestTask = 5;

    private ClanMemTaskData taskData = null!;

    private TaskGuideType GuideType => (taskData.config.type, taskData.id) switch
    {
        (TaskType.CQBX, GearChestTask) => TaskGuideType.ClanMemTaskZB,
        (TaskType.CQBX, WeaponChestTask) => TaskGuideType.ClanMemTaskWQ,
        _ => TaskGuideType.None,
    };

    protected override void OnCreated() => taskButton.Clicked.Add(btnEvent);

    public void reload(EducationNode educationNode, ClanData clanData, ClanMemTaskData taskData)
    {
        Begin(educationNode, taskData.config);
        this.taskData = taskData;
        descLabel.Text = taskData.desc;
        reloadRewardConfig(educationData.RewardOf(taskData));

        // Apart from a claim, the task only changes with a record of the clan.
        Scope.Listen(clanData, it => it.updateAction += _ => reloadView());
        Scope.Listen(taskData, it => it.claimAction += _ => reloadView());
        reloadView();
    }

    private void reloadView()
    {
        var goal = taskData.config.maxLimit;
        var done = Math.Min(taskData.count, goal);
        progressLabel.Text = LocalizedUtils.Format(
            "(你已贡献{0}/{1}次)", IntConvert.colorString(taskData.hadUploadCount, "#FF8800"), taskData.config.eachLimit);
        progressBar.Show(done, goal, $"{done}/{goal}");
        status.SelectedPage = taskData.status switch
        {
            ClanMemTaskStatus.Unlock => "unlocked",
            ClanMemTaskStatus.Claim => "claimed",
            ClanMemTaskStatus.Over => "unclaimed",
            _ => "locked",
        };
    }

    private void btnEvent()
    {
        if (taskData.status == ClanMemTaskStatus.Lock)
            educationNode.doClanTaskGuideAction(taskData.config.type, GuideType);
        else if (educationData.claimClanMemTask(taskData))
            Pay(RewardChannel.ClanMemTask);
    }
}
