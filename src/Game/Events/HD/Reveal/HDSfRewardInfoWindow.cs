using HDUI;

namespace Game.Events;

/// <summary>All prizes of a draw, with a tick on those that were drawn.</summary>
public sealed class HDSfRewardInfoWindow(HDData hdData, IEnumerable<IHDDrawRewardData> prizes)
    : BattleWindow<HDSfRewardInfoMainNode, HDSfRewardInfoNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.bgLabel.Icon = hdData.appearance.bannerUrl;
        viewNode.itemList.Fill(prizes, (HDRouletteItemNode cell, IHDDrawRewardData prize) => cell.reload(prize));
        viewNode.Height -= viewNode.itemList.SpareHeight();
        Scope.OnRunEnd(educationData, hdData, CloseBtnEvent);
    }
}
