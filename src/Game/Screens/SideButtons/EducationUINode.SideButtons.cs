namespace EducationUI;

/// <summary>The buttons beside the battle, as targets of the tutorial and of flying rewards.</summary>
public partial class EducationUINode
{
    public OfflineSideBtn offlineBtn => leftSideList.Find<OfflineSideBtn>();
    public BattleAdsSideBtn battleAdsSideBtn => leftSideList.Find<BattleAdsSideBtn>();
    public TaskSideBtn taskBtn => leftSideList.Find<TaskSideBtn>();
    public SpeedupSideBtn speedupBtn => leftSideList.Find<SpeedupSideBtn>();
    public EducationPackSideBtn educationPackSideBtn => leftSideList.Find<EducationPackSideBtn>();

    public BreakthroughSideBtn breakthroughBtn => rightSideList.Find<BreakthroughSideBtn>();
    public BPSideBtn bpBtn => rightSideList.Find<BPSideBtn>();
    public RankBtn rankBtn => rightSideList.Find<RankBtn>();
    public YLXXSideBtn ylxxBtn => rightSideList.Find<YLXXSideBtn>();
    public XTJTrialSideBtn xtjTrialSideBtn => rightSideList.Find<XTJTrialSideBtn>();
    public XMWCSideBtn xmwcBtn => rightSideList.Find<XMWCSideBtn>();
    public SummerHDSideBtn summerHDBtn => rightSideList.Find<SummerHDSideBtn>();
    public RaceHDRankBtn raceHDRankBtn => rightSideList.Find<RaceHDRankBtn>();
    public BlessSideBtn blessSideBtn => rightSideList.Find<BlessSideBtn>();
    public ZQHDSideBtn zqhdSideBtn => rightSideList.Find<ZQHDSideBtn>();
    public TreeHDSideBtn treeHDSideBtn => rightSideList.Find<TreeHDSideBtn>();

    public HDSideBtn hdBtn => topNode.hdEntryBtn;

    public void startSideBtn()
    {
        leftSideList.reload(mainNode!, EducationSideBtnListNodeType.Left);
        rightSideList.reload(mainNode!, EducationSideBtnListNodeType.Right);
        hdBtn.reload(mainNode!);
    }
}
