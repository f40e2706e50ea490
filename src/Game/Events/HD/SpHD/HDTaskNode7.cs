/*
 * Frames the event's task list with two headings and a row that opens the dice exchange. OnCreated
 * adds the row below the tasks, and its reload binds price, remaining packs and button to the
 * event. The row takes its limit from HDExchangeWindow, so both show the same numbers.
 */
using EducationUI;
using HDCommonUI;

namespace SpHDUI;

/// <summary>The tasks of the outing, and under them the row that sells its dice for gems.</summary>
public sealed partial class HDTaskNode7 : EventTaskPage
{
    protected override void OnCreated()
    {
        Above.Add(EventRow.Heading("春季任务"));
        Below.Add(EventRow.Heading("骰子购买"));
        // The cast ties this page to events of type HDData; another kind would throw here.
        Below.Add(EventRow.Of<SpHDExchangeNode>(SpHDExchangeNode.URL, row => row.reload(educationNode, (HDData)Event)));
    }
}

/// <summary>The row that leads to the <see cref="HDExchangeWindow"/>.</summary>
public sealed partial class SpHDExchangeNode
{
    public void reload(EducationNode educationNode, HDData hdData)
    {
        Scope.Renew(educationNode);
        var (hub, exchange) = (educationNode.mainData, hdData.config.exchange);
        descLabel.Text = LocalizedUtils.StringForKey("使用骰子可以踏春出行，获得春日时装等限定奖励！活动结束后骰子将清0，请及时使用");
        itemNode.reload(new SimpleRewardConfig(SimpleRewardType.Resource, hdData.resourceType, exchange.hdPoint));
        btn.Text = ObjectConvert.toMPString(exchange.gem);
        // Count and greying are set inside the gem callback, so they are read anew whenever it
        // runs, not just on reload.
        Scope.BindResource(Resource.Gem, () =>
        {
            (countLabel.Text, btn.Greyed) = (HDExchangeWindow.PacksLeft(hdData), !HDExchangeWindow.MayBuy(hdData, 1));
            notEnough.SelectedIndex = hub.totalShowGem < exchange.gem ? 1 : 0;
        });
        Scope.On(btn.Clicked, () =>
        {
            // The limit is tested before the gems, and both for a single pack; the window itself
            // checks again for ten.
            if (!HDExchangeWindow.MayBuy(hdData, 1))
                Toast.Show("兑换次数已用完");
            else if (hub.totalGem < exchange.gem)
                Toast.Show("缺少宝石");
            else
                PopupManager.Instance.ShowWindow(new HDExchangeWindow(hdData));
        });
    }
}
