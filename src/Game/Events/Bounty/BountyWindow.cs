using BountyUI;

namespace Game.Events;

/// <summary>The bounty's posters, what buying it gives at once, and its price.</summary>
public sealed class BountyWindow : BattleWindow<BountyMainNode, BountyNode>
{
    /// <summary>Whether the game opened the window, not the player.</summary>
    public bool CameByItself { get; init; }

    private BountyDataRoot bountyDataRoot => educationData.bountyDataRoot;

    protected override void OnInit()
    {
        base.OnInit();
        if (bountyDataRoot == null)
            return; // the module is not listed

        educationData.onPopBountyWindow();
        viewNode.btn.Text = educationData.BountyProduct?.getProductPrice() ?? "";
        viewNode.vipCountLabel.Text = $"+{bountyDataRoot.config.paidReward.VipPoints}";
        viewNode.valueLabel.Text = LocalizedUtils.StringForKey("7倍\n价值!");
        viewNode.btn.Clicked.Add(Buy);
        viewNode.stageNode.reload(educationNode);
        Scope.Listen(educationData, it => it.paidBountyEvent += _ => ShowPaid());
        ShowPaid();
    }

    /// <summary>The window shrinks into the store's tab, to show where the offer can be found again.</summary>
    protected override void DoHideAnimation()
    {
        if (PopupManager.Instance.GetSecondWindow() == null)
            Backdrop.FadeTo(0, 2 / 15f);
        var tab = educationNode.uiNode.storeTabBtn;
        SetPivot(0.5f, 0.5f);
        CloseAfter(UIAction.createSequence(this)
            .Append(UITweenConvert.scaleTo(this, Vector2.Zero, 1 / 3f))
            .Join(UITweenConvert.moveTo(this, tab.ToRoot(tab.Size / 2) - Size / 2, 1 / 3f)));
    }

    private void ShowPaid()
    {
        viewNode.paid.SelectedIndex = bountyDataRoot.paid ? 1 : 0;
        viewNode.itemList.FillRewards(bountyDataRoot.config.paidReward1, bountyDataRoot.paid);
    }

    private void Buy()
    {
        if (!bountyDataRoot.paid && educationData.BountyProduct is { } product)
            educationData.buyIAP(product);
    }
}
