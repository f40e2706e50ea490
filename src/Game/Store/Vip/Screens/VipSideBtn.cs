namespace EducationUI;

/// <summary>Shows the VIP level. No column holds it.</summary>
// TODO: VIP levels - its window and its dot, as for VipEntryBtn
public partial class VipSideBtn : SideButton
{
    protected override UnlockSystemData? unlockData => educationData.unlockSystemDataRoot.vipUnlockData;

    private static VipDataRoot Levels => VipDataHandler.Instance.dataRoot;

    public override void reload(EducationNode educationNode)
    {
        base.reload(educationNode);
        Scope.Listen(Levels, it => it.upgradeEvent += ShowLevel);
        ShowLevel();
    }

    private void ShowLevel() => Text = LocalizedUtils.Format("VIP{0}", Levels.level);
}
