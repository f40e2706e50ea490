using CommonUI;
using CXHDUI;

namespace Game.Events;

/// <summary>Shows how full the money jar is, and sells its current tier.</summary>
public sealed class CXHDChestWindow(HDData hdData) : BattleWindow<CXHDChestMainNode, CXHDChestNode>
{
    private MoneyJar jar = null!;

    protected override void OnInit()
    {
        base.OnInit();
        jar = MoneyJar.Of(educationData, hdData);
        jar.Bind(Scope, educationData, reloadView);
        Scope.On(viewNode.btn.Clicked, () => educationData.buyStoreItem(jar.Current, jar.Current.cost));
        Scope.OnRunEnd(educationData, hdData, CloseBtnEvent);
    }

    private void reloadView()
    {
        viewNode.status.SelectedPage = jar.IsComplete ? "complete" : jar.IsFull ? "unlock" : "lock";
        viewNode.jarNode.Show(jar);
        viewNode.bar.Max = jar.Goal - jar.From;
        viewNode.bar.Value = Math.Clamp(jar.Value - jar.From, 0, jar.Goal - jar.From);
        (viewNode.countLabel1.Text, viewNode.countLabel2.Text) = ($"{jar.From}", $"{jar.Goal}");
        viewNode.countLabel.Text = jar.ValueText;
        viewNode.btn.Text = LocalizedUtils.Format("{0}购买", jar.Current.cost.shopProduct?.getProductPrice() ?? "");
        viewNode.tierList.Fill(jar.Tiers, (ItemNode1 cell, StoreItemData tier) =>
        {
            cell.reload(tier.reward);
            cell.isClaimed.SelectedIndex = tier.cost.limit.remainCount > 0 ? 0 : 1;
        });
    }
}
