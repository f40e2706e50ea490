using TreasureHubUI;

namespace Game.Events;

/// <summary>The cabinet with the bonuses that are open, and the rewards for buying in them.</summary>
public sealed class TreasureHubWindow : BattleWindow<TreasureHubMainNode, TreasureHubNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        var head = viewNode.titleNode;
        head.titleLabel.Text = LocalizedUtils.StringForKey("宝藏汇");
        head.infoBtn.Clicked.Add(onClickRule);
        head.closeBtn.Clicked.Add(CloseBtnEvent);
        viewNode.contentNode.reload(educationNode);
    }

    private void onClickRule() => PopupManager.Instance.ShowWindow(new TreasureHubRulePageWindow());
}
