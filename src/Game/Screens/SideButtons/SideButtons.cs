/*
 * Creates the buttons for the two columns, new ones on each call, which
 * EducationSideBtnListNode.reload then adds in the order given here. The order also decides what
 * stays visible when a column is folded: the first four visible buttons, so a hidden one gives its
 * place to the next.
 */
using EducationUI;

namespace Game.Screens;

/// <summary>The buttons beside the battle, from top to bottom.</summary>
public static class SideButtons
{
    /// <summary>
    /// BattleAdsSideBtn must stay in this list, because EducationUINode looks it up in the left
    /// column.
    /// </summary>
    public static ISideBtn[] Left() =>
    [
        OfflineSideBtn.CreateInstance()!,
        BattleAdsSideBtn.CreateInstance()!,
        TaskSideBtn.CreateInstance()!,
        SpeedupSideBtn.CreateInstance()!,
        EducationPackSideBtn.CreateInstance()!,
        TreasureHubSideBtn.CreateInstance()!,
        BeginnersPackSideBtn.CreateInstance()!,
        ChainedGift2SideBtn.CreateInstance()!,
    ];

    /// <summary>
    /// EducationUINode looks up BreakthroughSideBtn, BPSideBtn and RaceHDRankBtn in this column,
    /// and the lookup throws if one is missing.
    /// </summary>
    public static ISideBtn[] Right() =>
    [
        BreakthroughSideBtn.CreateInstance()!,
        BPSideBtn.CreateInstance()!,
        RankBtn.CreateInstance()!,
        YLXXSideBtn.CreateInstance()!,
        XTJTrialSideBtn.CreateInstance()!,
        XMWCSideBtn.CreateInstance()!,
        SummerHDSideBtn.CreateInstance()!,
        RaceHDRankBtn.CreateInstance()!,
        BlessSideBtn.CreateInstance()!,
        ZQHDSideBtn.CreateInstance()!,
        TreeHDSideBtn.CreateInstance()!,
        TrialHDSideBtn.CreateInstance()!,
        CXHDSideBtn.CreateInstance()!,
        BingoHDSideBtn.CreateInstance()!,
        WYHDSideBtn.CreateInstance()!,
    ];
}
