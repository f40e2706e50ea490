/*
 * Hosts the battle pass and the stage passes as tabs, of which one is selected at a time. OnInit
 * creates the tab buttons and then picks the first tab; onClickTabBtn makes every later change,
 * deselecting the old content before it puts the new into contentNode.
 */
using BattlePassUI;
using ButtonUI;

namespace Game.Store;

/// <summary>The battle pass and the eleven stage passes, with a tab each. It opens at the first one with something to claim.</summary>
public sealed class BPWindow : BattleWindow<BPMainNode, BPContentNode>
{
    public BPWindow() => AddPackages("StoreUI", WYBZFace.Package);

    public List<BpUIObj> uiObjList { get; } =
    [
        new(EduModule.BattlePass, RedPointKey.BattlePass, "圣火令", static () => BPNode.CreateInstance()!),
        .. WYBZFace.All.Select(static face =>
            new BpUIObj(face.Module, face.Module + RedPointKey.WYBZ, face.Name, static () => WYBZNode.CreateInstance()!)),
    ];

    public BpUIObj? currentUIObj { get; private set; }

    /// <summary>
    /// Null while a stage pass is selected, so callers that need the battle pass page must allow
    /// for that.
    /// </summary>
    public BPNode? bpNode => currentUIObj?.contentNode as BPNode;

    public void onClickTabBtn(BpUIObj uiObj)
    {
        if (uiObj == currentUIObj)
            return;

        currentUIObj?.unSelect();
        currentUIObj = uiObj;
        uiObj.select(educationNode, viewNode.contentNode);
        var tabs = viewNode.tabNodeList;
        // Scrolls the tab to the middle: at X 600, 200 wide, in a list 400 wide, the position is
        // 600 + (200 - 400) / 2 = 500.
        tabs.Scroll!.SetPos(uiObj.tabBtn.Position.X + (uiObj.tabBtn.Width - tabs.Width) / 2, 0, true);
    }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.tabNodeList.Fill(uiObjList, (SubTabBtn6 button, BpUIObj tab) =>
        {
            (tab.tabBtn, button.Text) = (button, LocalizedUtils.StringForKey(tab.name));
            Scope.BindBadge(tab.redPointKey, button.redPointStatus);
            Scope.On(button.Clicked, () => onClickTabBtn(tab));
        });
        viewNode.firstPayBtn.reload(educationNode);
        // The buttons need their positions now, since onClickTabBtn computes the scroll position
        // from them.
        viewNode.tabNodeList.LayoutNow();
        onClickTabBtn(uiObjList.Find(tab => educationNode.redPointManager.getRedPointObj(tab.redPointKey).isRedPoint) ?? uiObjList[0]);
    }
}
