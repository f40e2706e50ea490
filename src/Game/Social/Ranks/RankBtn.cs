namespace EducationUI;

/// <summary>Who is ahead.</summary>
// TODO: ranks - its window
public partial class RankBtn : SideButton
{
    protected override UnlockSystemData? unlockData => educationData.unlockSystemDataRoot.trial10UnlockData;
}
