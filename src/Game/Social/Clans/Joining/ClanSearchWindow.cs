/*
 * Connects a finder to the window's search box, list, hint and empty picture, and has it listen
 * before recommended clans are requested, so that the answer finds a listener.
 */
using ClanUI;

namespace Game.Social;

/// <summary>Lets a member look at other clans.</summary>
public sealed class ClanSearchWindow : BattleWindow<ClanSearchMainNode, ClanSearchNode>
{
    public ClanFinder Finder { get; private set; } = null!;

    protected override void OnInit()
    {
        base.OnInit();
        Finder = new ClanFinder(viewNode.searchNode.userNameLabel, viewNode.list, viewNode.hintLabel, viewNode.emptyPicture);
        Finder.Listen(Scope, educationData);
        viewNode.searchBtn.Clicked.Add(Finder.SearchByNumber);
        ClanFinder.Recommend();
    }
}
