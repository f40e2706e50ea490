namespace EducationUI;

/// <summary>The side button of temporary offers, with the remaining time of the longest one.</summary>
public partial class EducationPackSideBtn : SideButton
{
    protected override bool isOpen => itemDataList.Exists(IsOnOffer);

    private List<StoreItemData> itemDataList => educationData.storeDataRoot.educationPackDataList;

    public override void reload(EducationNode educationNode)
    {
        base.reload(educationNode);
        foreach (var pack in itemDataList)
        {
            Scope.Listen(pack.cost.limit, it => it.updateEvent += reloadTimeLabel);
            Scope.Listen(pack.cost.limit, it => it.cooldownStatusChangeEvent += reloadTimeLabel);
        }

        reloadTimeLabel();
    }

    protected override void onClickAction()
    {
        var offers = itemDataList.FindAll(IsOnOffer);
        if (offers.Count > 0)
            PopupManager.Instance.ShowWindow(offers.Count > 1 ? new PackPushWindow2(offers) : new PackPushWindow(offers[0]));
    }

    private static bool IsOnOffer(StoreItemData pack) => !pack.cost.limit.inCooldown;

    private void reloadTimeLabel()
    {
        if (isOpen)
        {
            var left = itemDataList.Where(IsOnOffer).Max(static pack => pack.cost.limit.remainTime);
            timeLabel.Text = DateTimeFormatter.ClockHour.GetFormatString(Math.Max(0, left));
        }

        reloadVisible();
    }
}
