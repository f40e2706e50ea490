using EducationUI;

namespace Game.Events;

/// <summary>Sells an event's points for gems after a confirmation, or tells why it can't.</summary>
public sealed class PointSale(EducationNode educationNode, HDData hdData)
{
    private HDExchangeConfig Exchange => hdData.config.exchange;

    /// <param name="from">The element from which the points fly to their counter.</param>
    public void Offer(UIObject from)
    {
        if (Refusal() is { } refusal)
        {
            Toast.Show(refusal);
            return;
        }

        var question = LocalizedUtils.Format(
            "是否要花费<img src='ui://CommonUI/GemIcon' width=85 height=85 />{0}兑换<img src='ui://CommonUI/HDPoint2' width=85 height=85 />{1}?",
            (int)Exchange.gem, Exchange.hdPoint).Replace("ui://CommonUI/HDPoint2", Resource.getResourceIcon(hdData.resourceType));
        PopupManager.Instance.ShowWindow(
            new SimpleAlertWindow(
                LocalizedUtils.StringForKey("兑换密钥"), question, SimpleAlertWindowType.ConfirmBtn, () => onConfirmBtn(from)));
    }

    private string? Refusal() =>
        hdData.exCount >= Exchange.count ? "兑换次数已用完"
        : educationNode.mainData.totalGem < Exchange.gem ? "缺少宝石"
        : hdData.WhyNoMorePoints;

    private void onConfirmBtn(UIObject from)
    {
        if (!hdData.isOpen || Refusal() != null)
            return; // the run has ended while the question was shown

        educationNode.mainData.exchangeHDPoint(hdData);
        educationNode.runResourceCollectAnimation(from, hdData.resourceType, Exchange.hdPoint);
    }
}
