namespace EducationUI;

/// <summary>The side button of the beginners' pack while it is on offer or has days to claim.</summary>
public partial class BeginnersPackSideBtn : SideButton
{
    protected override bool isOpen => educationData.beginnersPackData?.shouldShowEntry(educationData.StoreStage) ?? false;

    protected override string? redPointKey => RedPointKey.beginnersPack;

    public override void reload(EducationNode educationNode)
    {
        base.reload(educationNode);
        Scope.Listen(educationData.beginnersPackData, it => it.onBeginnersPackDataUpdated += reloadVisible);
        Scope.EverySecond(reloadVisible);
    }

    protected override void onClickAction() => PopupManager.Instance.ShowWindow(new BeginnersPackWindow());
}
