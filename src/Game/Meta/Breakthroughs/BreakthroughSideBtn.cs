namespace EducationUI;

/// <summary>The hero leaps over many stages.</summary>
// TODO: breakthrough - its window
public partial class BreakthroughSideBtn : SideButton
{
    protected override UnlockSystemData? unlockData => educationData.unlockSystemDataRoot.breakthroughUnlockData;

    protected override string? redPointKey => RedPointKey.Breakthrough;
}
