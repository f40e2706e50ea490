/*
 * Lists the parcel event once its data holds a parcel, and builds the window where parcels are
 * taken or bought. The page gives one parcel to each cell and the whole event to the buy-all node.
 * Taps only ask the hub for a free claim or a purchase; the cells and the cord redraw when a
 * parcel's paidChangeEvent reports the result.
 */
using JXHLUI;

namespace Game.Events
{
    /// <summary>Puts the parcel event into the list of events.</summary>
    public sealed class JXHLEvents : EventFamily
    {
        public override IEnumerable<EventEntry> Events(EducationData hub) => hub.jxhlDataRoot is { dataList.Count: > 0 } data
            ? [new EventEntry(data, tab => new JXHLWindow(data, tab))]
            : [];
    }

    public sealed class JXHLWindow(JXHLDataRoot data, string? tab = null) : EventWindow(data, tab)
    {
        protected override string Rules => "注意：一键购买获得的豪杰点按购买按钮上展示的，而不是每个礼包豪杰点总和。";

        protected override string RulesTitle => "温馨提示";

        protected override EventPage? MakePage(string module) => module == HDModule.Pack ? JXHLNode.CreateInstance() : null;
    }
}

namespace JXHLUI
{
    /// <summary>The pile of parcels: the free one hangs at the knot, and the cord around them sells all at one price.</summary>
    public sealed partial class JXHLNode : EventPage<JXHLDataRoot>
    {
        protected override void Show()
        {
            StatManager.gt_raw(JXHLDataRoot.StatActName, "view");
            JXHLItemCellNode[] cells = [freeNode, packNode1, packNode2, packNode3];
            // Zip pairs by position and stops at the shorter side. The free parcel must therefore
            // come first in dataList, a fifth parcel would have no cell, and with fewer than four
            // the last cells stay unfilled.
            foreach (var (cell, item) in cells.Zip(Event.dataList))
                cell.reload(educationNode, Event, item);
            buyAllNode.reload(educationNode, Event);
        }
    }

    /// <summary>One parcel: its content, its price and its button.</summary>
    public partial class JXHLItemCellNode
    {
        public void reload(EducationUI.EducationNode educationNode, JXHLDataRoot data, JXHLItemData item)
        {
            Scope.Renew(educationNode);
            var hub = educationNode.mainData;
            // Null for a parcel that isn't sold, which leaves the price texts empty and vipNode
            // with a bare plus sign.
            var product = item.config.isIAP ? hub.shopProductConfigRoot.getConfig(item.config.ShopProductId) : null;
            isFree.SelectedIndex = item.config.isFree ? 1 : 0;
            rewardList.Fill(item.config.reward, (CommonUI.ItemNode cell, SimpleRewardConfig reward) => cell.reload(reward));
            // Two rewards give 0.96; three or more, and also none, give 0.74.
            if (!item.config.isFree) // as large as the parcel's face allows beside its button
                rewardList.Scale = new Vector2(item.config.reward.count switch { 1 => 1.05f, 2 => 0.96f, _ => 0.74f });
            buyButton.Text = product?.getProductPrice() ?? "";
            vipNode.Text = $"+{product?.VipPoint}";
            priceBeforeDiscountLabel.Visible = item.config.PriceBeforeDiscount != null;
            // PriceBeforeDiscount is used as a rate on the product's price, not as a price of its
            // own. Without it the rate is 1 and the label is hidden.
            priceBeforeDiscountLabel.Text = product?.getProductPriceByRate(item.config.PriceBeforeDiscount?.getLocalPrice() ?? 1) ?? "";
            Scope.Listen(item, it => it.paidChangeEvent += ShowPaid);
            Scope.On(takeButton.Clicked, () => hub.jxhlClaimFreeReward(item));
            Scope.On(buyButton.Clicked, () =>
            {
                // Checked at the tap, since the run can end or the parcel be bought with the
                // others while the window is open. The parcel is marked as paid later, when the
                // hub handles the product.
                if (data.isOpen && !item.paid)
                    hub.buyIAP(product!);
            });
            ShowPaid();

            void ShowPaid() => paid.SelectedIndex = item.paid ? 1 : 0;
        }
    }

    /// <summary>Sells all parcels at one price, until the first one is bought.</summary>
    public sealed partial class JXHLBuyAllNode
    {
        public void reload(EducationUI.EducationNode educationNode, JXHLDataRoot data)
        {
            Scope.Renew(educationNode);
            var hub = educationNode.mainData;
            // The buy-all product must exist in the store configuration, and so must the product
            // of each sold parcel summed below.
            var product = hub.shopProductConfigRoot.getConfig(data.config.BuyAllShopProductId)!;
            // Adds up the undiscounted prices of the sold parcels. Prices of 10 with a rate of 1.5
            // and 20 without a rate give 15 + 20 = 35.
            var before = data.dataList.Where(static item => item.config.isIAP).Sum(item =>
                hub.shopProductConfigRoot.getConfig(item.config.ShopProductId)!.getProductPriceNumber()
                * (item.config.PriceBeforeDiscount?.getLocalPrice() ?? 1));
            originalPriceLabel.Text = LocalizedUtils.Format("原{0}", product.formatAnotherPrice((decimal)before));
            vipNode.Text = $"+{product.VipPoint}";
            buyAllBtn.Text = product.getProductPrice();
            // A change of any parcel redraws the cord; taking the free one leaves the result the
            // same, as both tests look at sold parcels only.
            data.dataList.ForEach(item => Scope.Listen(item, it => it.paidChangeEvent += ShowLeft));
            Scope.On(buyAllBtn.Clicked, () =>
            {
                // The same test as for the tied cord: one bought parcel ends the offer, even if
                // others are left.
                if (data.isOpen && !data.anyIAPItemPaid())
                    hub.buyIAP(product);
            });
            ShowLeft();

            // With three sold parcels, none bought gives "tied", one or two give "untied", and all
            // three give "alone".
            void ShowLeft() => rope.SelectedPage = !data.anyIAPItemPaid() ? "tied"
                : data.dataList.Exists(static item => item is { paid: false, config.isIAP: true }) ? "untied"
                : "alone";
        }
    }
}
