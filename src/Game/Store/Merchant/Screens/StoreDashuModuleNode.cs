using EducationUI;

namespace StoreUI;

/// <summary>The merchant's shelf: his items, the locked slots, and the slate for half prices.</summary>
public sealed partial class StoreDashuModuleNode : BaseStoreModuleNode
{
    private MailInstance? curMailData;

    protected override UIList Cards => list;

    private StoreDashuModuleData Shelf => (StoreDashuModuleData)moduleData;

    public override void reload(EducationNode educationNode, StoreModuleData moduleData)
    {
        EndRefresh();
        base.reload(educationNode, moduleData);
        refreshAdUtils = Scope.AddAds("刷新" + moduleData.config.name, playRefreshAdsResult);
        halfCostLabel.reload(educationNode, moduleData);
        infoBtn.Visible = Shelf.followsArena;
        Scope.BindUnlock(educationData.dsUnlockSystemData, _ => reloadRefreshBtn());
        Scope.Listen(Shelf, it =>
        {
            it.refreshCountResetEvent += _ => reloadRefreshBtn();
            it.halfCostChangeEvent += _ => reloadMailClaimBtn();
        });
        Scope.Listen(educationData, it =>
        {
            it.addMailEvent += _ => reloadMailClaimBtn();
            it.claimMailAction += _ => reloadMailClaimBtn();
        });
        reloadMailClaimBtn();
    }

    protected override void OnCreated()
    {
        refreshBtn.Clicked.Add(onClickRefreshBtn);
        mailClaimBtn.Clicked.Add(onClickMailClaimBtn);
        infoBtn.Clicked.Add(static () => StoreCounter.ShowRules(LocalizedUtils.StringForKey("系统介绍"), LocalizedUtils.StringForKey(
            "1.根据英雄大会主题，每周会特供一批四星防具碎片\n2.主题分别为剑、拳、刀、棍时，会投放对应类型的四星防具碎片\n3.每周都有1个九天玄铁可供购买")));
    }

    protected override void ShowNewItems()
    {
        if (inRefreshAni)
            return;

        refreshWindow?.CloseBtnEvent(); // nobody shall pay for exchanging goods that have just come
        base.ShowNewItems();
    }

    protected override void reloadList()
    {
        var (items, slotData) = (Shelf.itemList, Shelf.slotList.FindAll(static slot => !slot.isUnlock));
        list.ChooseItem = index => index < items.Count ? items[index].config.showUrl : StoreSlotNode.URL;
        list.RenderItem = (index, cell) =>
        {
            if (cell is StoreSlotNode slot)
                slot.reload(educationNode, slotData[index - items.Count], opened: viewNew);
            else
                itemRenderer((BaseStoreItemNode)cell, items[index]);
        };
        list.ItemCount = items.Count + slotData.Count;
        isEmpty.SelectedIndex = list.ItemCount == 0 ? 1 : 0;
    }

    protected override void reloadTimeLabel() => timeLabel.Text = Shelf.isUnlock
        ? LocalizedUtils.Format("[color=#ffffff]{0}[/color]后刷新", DateTimeFormatter.Default2Unit.GetFormatString(Shelf.remainTime))
        : LocalizedUtils.StringForKey("[color=#ffffff]尚未解锁[/color]");

    private void reloadMailClaimBtn()
    {
        var takesSlate = Shelf == educationData.storeDataRoot.MerchantShelf && !Shelf.isHalfCost;
        curMailData = takesSlate ? educationData.MailWithProp(PropType.RYSDSPBJ) : null;
        mailClaimBtn.Visible = curMailData != null;
        mailClaimBtn.Text = LocalizedUtils.Format(
            "使用<img src='ui://CommonUI/MerchantSlate' width=55 height=55  />x{0}", educationData.PropUnitsIn(curMailData));
    }

    private void onClickMailClaimBtn()
    {
        if (curMailData == null || educationNode.checkRewardChannelFobbiden(RewardChannel.Mail))
            return;

        educationData.claimMail(curMailData);
        reloadView();
    }
}
