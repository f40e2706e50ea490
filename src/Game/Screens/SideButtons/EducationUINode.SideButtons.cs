namespace EducationUI;

/// <summary>The buttons beside the battle, as targets of the tutorial and of flying rewards.</summary>
public partial class EducationUINode
{
    public BattleAdsSideBtn battleAdsSideBtn => leftSideList.Find<BattleAdsSideBtn>();

    public BreakthroughSideBtn breakthroughBtn => rightSideList.Find<BreakthroughSideBtn>();
    public BPSideBtn bpBtn => rightSideList.Find<BPSideBtn>();
    public RaceHDRankBtn raceHDRankBtn => rightSideList.Find<RaceHDRankBtn>();

    public HDSideBtn hdBtn => topNode.hdEntryBtn;

    public void startSideBtn()
    {
        leftSideList.reload(mainNode!, EducationSideBtnListNodeType.Left);
        rightSideList.reload(mainNode!, EducationSideBtnListNodeType.Right);
        hdBtn.reload(mainNode!);
    }
}
