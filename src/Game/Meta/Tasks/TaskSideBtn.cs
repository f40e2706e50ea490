/*
 * Opens the task window and carries a label that counts down the first blessing while it is in the
 * Stay state. ShowBlessing redraws that label from the current data; reload calls it once and then
 * ties it to the blessing's timer and its changes of state.
 */
namespace EducationUI;

/// <summary>The button to the daily and weekly tasks. Also shows the remaining time of a blessing.</summary>
public partial class TaskSideBtn : SideButton
{
    protected override bool isOpen => educationData.isTaskUnlock;

    protected override string redPointKey => RedPointKey.Task;

    private SpecTaskData? specTaskData => educationData.specTaskDataRoot.dataList.FirstOrDefault();

    public override void reload(EducationNode educationNode)
    {
        base.reload(educationNode);
        Scope.Listen(educationData, it => it.unlockTaskSystemAction += _ => reloadVisible());
        // Runs before the early return, so that the label is hidden for a player without a
        // blessing too.
        ShowBlessing();
        if (specTaskData is not { } blessing)
            return;

        Scope.Listen(blessing.timeObject, it => it.updateEvent += _ => ShowBlessing());
        Scope.Listen(blessing, it =>
        {
            it.unlockAction += _ => ShowBlessing();
            it.stayAction += _ => ShowBlessing();
            it.cooldownAction += _ => ShowBlessing();
        });
    }

    protected override void onClickAction()
    {
        if (!educationNode.checkRewardChannelFobbiden(RewardChannel.Task))
            PopupManager.Instance.ShowWindow(new TaskWindow());
    }

    private void ShowBlessing()
    {
        // Without a blessing the status is null, which does not equal Stay, so the label is
        // hidden.
        specTaskLabel.Visible = specTaskData?.status == SpecTaskStatus.Stay;
        if (specTaskData is not { status: SpecTaskStatus.Stay, singleConfig.resource: { } resource } blessing)
            return;

        specTaskLabel.type.SelectedPage = resource.type;
        specTaskLabel.Text = DateTimeFormatter.ClockMinute.GetFormatString(blessing.RemainTime);
    }
}
