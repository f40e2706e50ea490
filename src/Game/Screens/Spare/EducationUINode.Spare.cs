/*
 * Finds side buttons by their type in the left or the right list. Nothing is stored here: each
 * read runs Find again and so follows the list's present content. A button that moves to the other
 * side needs its property pointed at that list.
 */
namespace EducationUI;

partial class EducationUINode
{
    public OfflineSideBtn offlineBtn => leftSideList.Find<OfflineSideBtn>();

    public TaskSideBtn taskBtn => leftSideList.Find<TaskSideBtn>();

    public SpeedupSideBtn speedupBtn => leftSideList.Find<SpeedupSideBtn>();

    public EducationPackSideBtn educationPackSideBtn => leftSideList.Find<EducationPackSideBtn>();

    public RankBtn rankBtn => rightSideList.Find<RankBtn>();

    public YLXXSideBtn ylxxBtn => rightSideList.Find<YLXXSideBtn>();

    public XTJTrialSideBtn xtjTrialSideBtn => rightSideList.Find<XTJTrialSideBtn>();

    public XMWCSideBtn xmwcBtn => rightSideList.Find<XMWCSideBtn>();

    public SummerHDSideBtn summerHDBtn => rightSideList.Find<SummerHDSideBtn>();

    public BlessSideBtn blessSideBtn => rightSideList.Find<BlessSideBtn>();

    public ZQHDSideBtn zqhdSideBtn => rightSideList.Find<ZQHDSideBtn>();

    public TreeHDSideBtn treeHDSideBtn => rightSideList.Find<TreeHDSideBtn>();
}
