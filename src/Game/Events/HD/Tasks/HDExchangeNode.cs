using EducationUI;

namespace HDCommonUI;

/// <summary>The row under an event's tasks that sells its points for gems.</summary>
public sealed partial class HDExchangeNode
{
    private EducationNode educationNode = null!;
    private HDData hdData = null!;

    private HDExchangeConfig Exchange => hdData.config.exchange;

    public void reload(EducationNode educationNode, HDData hdData)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.hdData) = (educationNode, hdData);
        slip.ShowSlip(hdData, TaskStatus.Unlock);
        descLabel.Text = LocalizedUtils.StringForKey("可在宝匣界面中开启宝匣,活动结束后钥匙清0，记得及时打开宝匣哦");
        itemNode.reload(new SimpleRewardConfig(SimpleRewardType.Resource, hdData.resourceType, Exchange.hdPoint));
        btn.Text = ObjectConvert.toMPString(Exchange.gem);
        Scope.Listen(hdData, it => it.changeCountAction += _ => reloadView());
        Scope.BindResource(Resource.Gem, reloadView);
    }

    protected override void OnCreated() => btn.Clicked.Add(() => new PointSale(educationNode, hdData).Offer(itemNode));

    private void reloadView()
    {
        countLabel.Text = LocalizedUtils.Format("可购买{0}/{1}次", Exchange.count - hdData.exCount, Exchange.count);
        btn.Greyed = hdData.exCount >= Exchange.count;
        notEnough.SelectedIndex = educationNode.mainData.totalShowGem >= Exchange.gem ? 0 : 1;
    }
}
