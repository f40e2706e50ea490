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
        descLabel.Text = LocalizedUtils.StringForKey("可在宝匣界面中开启宝匣,活动结束后钥匙清0，记得及时打开宝匣哦");
        itemNode.reload(new SimpleRewardConfig(SimpleRewardType.Resource, hdData.resourceType, Exchange.hdPoint));
        btn.Text = ObjectConvert.toMPString(Exchange.gem);
        Scope.BindResource(Resource.Gem, reloadView);
    }

    protected override void OnCreated() => btn.Clicked.Add(btnEvent);

    private void reloadView()
    {
        countLabel.Text = LocalizedUtils.Format("可购买{0}/{1}次", Exchange.count - hdData.exCount, Exchange.count);
        btn.Greyed = hdData.exCount >= Exchange.count;
        notEnough.SelectedIndex = educationNode.mainData.totalShowGem >= Exchange.gem ? 0 : 1;
    }

    private string? Refusal() =>
        hdData.exCount >= Exchange.count ? "兑换次数已用完"
        : educationNode.mainData.totalGem < Exchange.gem ? "缺少宝石"
        : HDSection.All.Select(section => section.WhyNoMorePoints(hdData.currData!)).FirstOrDefault(static why => why != null);

    private void btnEvent()
    {
        if (Refusal() is { } refusal)
        {
            Global.Instance.showNoticeInformationNodeByString(LocalizedUtils.StringForKey(refusal), default);
            return;
        }

        var question = LocalizedUtils.Format(
            "是否要花费<img src='ui://CommonUI/GemIcon' width=85 height=85 />{0}兑换<img src='ui://CommonUI/HDPoint2' width=85 height=85 />{1}?",
            (int)Exchange.gem, Exchange.hdPoint).Replace("ui://CommonUI/HDPoint2", Resource.getResourceIcon(hdData.resourceType));
        PopupManager.Instance.ShowWindow(
            new SimpleAlertWindow(LocalizedUtils.StringForKey("兑换密钥"), question, SimpleAlertWindowType.ConfirmBtn, onConfirmBtn));
    }

    private void onConfirmBtn()
    {
        if (!hdData.isOpen || Refusal() != null)
            return; // the run has ended behind the question

        educationNode.mainData.exchangeHDPoint(hdData);
        educationNode.runResourceCollectAnimation(itemNode);
        reloadView();
    }
}
