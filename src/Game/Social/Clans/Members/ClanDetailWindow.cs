using ClanUI;

namespace Game.Social;

/// <summary>The clan's members, their trials and suits, and its applicants.</summary>
/// <param name="page">The tab at which it opens.</param>
public sealed class ClanDetailWindow(ClanData clanData, string page = "Mem") : BattleWindow<ClanDetailMainNode, ClanDetailNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.status.SelectedPage = page;
        viewNode.reload(educationNode, clanData);
        Scope.Listen(clanData, it => it.quitAction += (_, _, _) =>
        {
            educationNode.ShowClanPage();
            CloseBtnEvent();
        });
    }
}
