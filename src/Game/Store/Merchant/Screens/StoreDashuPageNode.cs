using EducationUI;

namespace StoreUI;

/// <summary>The merchant's page. While he is locked, it tells when he comes.</summary>
public sealed partial class StoreDashuPageNode : StorePageNode
{
    /// <summary>As far as the list scrolls before its first heading leaves the button for the rules.</summary>
    private const float BesideHeading = 24;

    public override void Begin(EducationNode educationNode, StoreTabData tabData)
    {
        base.Begin(educationNode, tabData);
        var unlockData = educationData.unlockSystemDataRoot.daShuData;
        lockLabel.Text = tabData.name;
        lockLabel.descLabel.Text = unlockData.getLockDesc(educationData, containsName: false);
        Scope.BindUnlock(unlockData, isLocked);
        Scope.BindUnlock(unlockData, isOpen => list.Visible = isOpen);
    }

    protected override void OnCreated()
    {
        infoBtn.Clicked.Add(() => StoreCounter.ShowRules(
            LocalizedUtils.StringForKey("系统规则"),
            LocalizedUtils.Format(
                "1.达叔每{0}/每周一，都会更新一批商品\n2.花费荣誉值或宝石即可购买商品\n3.荣誉值可以通过推关卡、参与英雄大会、英雄榜周结算获得更多",
                DateTimeFormatter.Default2Unit.GetFormatString(educationData.storeDataRoot.MerchantShelf!.config.interval))));
        list.Scroll!.Scrolled.Add(() => infoBtn.Visible = list.Scroll.PosY < BesideHeading);
    }
}
