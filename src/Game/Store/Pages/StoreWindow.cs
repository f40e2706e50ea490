/*
 * Shows one store tab in a window cut to the height of its shelves, and tells the caller when it
 * closes. OnInit fills the whole page, then shows one of two nodes for the resource: the energy
 * node for the two trial energies, the general node for others.
 */
using StoreUI;

namespace Game.Store;

/// <summary>One tab of the store as a window, with the player's amount of the resource that he lacks.</summary>
public sealed class StoreWindow : BattleWindow<StoreWindowMainNode, StoreWindowNode>
{
    private readonly StoreTabData tabData;
    private readonly int resourceId;
    private Action? callback;

    /// <param name="callback">Called when it is closed.</param>
    public StoreWindow(StoreTabData tabData, int resourceId, Action? callback = null)
    {
        (this.tabData, this.resourceId, this.callback) = (tabData, resourceId, callback);
        AddPackages("TrialUI");
    }

    public override void CloseBtnEvent()
    {
        base.CloseBtnEvent();
        (var closed, callback) = (callback, null);
        // The field is already null here, so a second close doesn't call it again.
        closed?.Invoke();
    }

    protected override void OnInit()
    {
        base.OnInit();
        var page = viewNode.pageNode;
        page.reload(educationNode, tabData);
        // Needs the shelves filled, and at least one. For a page of 1000 with 600 of shelves from
        // Y 20, spare is 1000 - 600 - 20 - 48 = 332; at a scale of 0.5 the window loses 166.
        var spare = page.Height - page.moduleNodeList.Sum(static shelf => shelf.Height) - page.moduleNodeList[0].Y - 48;
        if (spare > 0)
            (page.Height, viewNode.Height) = (page.Height - spare, viewNode.Height - spare * page.Scale.Y);

        var isTicket = resourceId is Resource.TrialEnergy or Resource.PvpTrialEnergy;
        (viewNode.energyNode.Visible, viewNode.otherResourceNode.Visible) = (isTicket, !isTicket);
        if (isTicket)
        {
            var energy = resourceId == Resource.TrialEnergy ? Energy.Trial : Energy.PvpTrial;
            viewNode.energyNode.reload(educationNode, resourceId, energy);
        }
        else
        {
            viewNode.otherResourceNode.reload(educationNode, resourceId);
            viewNode.otherResourceNode.btnType.SelectedPage = "normal";
        }
    }
}
