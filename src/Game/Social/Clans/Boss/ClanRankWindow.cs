/*
 * Fills the list from the boss record in the clan data, once at opening and again on each update
 * of that data. The rows keep the order of Forms, and a missing record counts as an empty list.
 */
using ClanUI;
using Messages;

namespace Game.Social;

/// <summary>Lists all members who have damaged this week's boss, the best first.</summary>
public sealed class ClanRankWindow : BattleWindow<ClanRankMainNode, ClanRankNode>
{
    public ClanRankWindow() => AddPackages("RankUI");

    protected override void OnInit()
    {
        base.OnInit();
        Scope.Listen(educationData.clanData, it => it.updateAction += _ => reloadList());
        reloadList();
    }

    private void reloadList()
    {
        var dataList = educationData.clanData.trial.model?.Forms ?? [];
        viewNode.list.Fill(dataList,
            (ClanPerRankCellNode row, ClanTrialFormModel entry, int place) => row.reload(educationData, entry, place));
        viewNode.isEmpty.SelectedIndex = dataList.Count == 0 ? 1 : 0;
        // Takes the list's unused height off the window; without entries the window keeps its
        // height.
        if (dataList.Count > 0)
            viewNode.Height -= viewNode.list.SpareHeight();
    }
}
