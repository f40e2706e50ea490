/*
 * Gives the shared flower-path window its plum-twig texts and its path page.
 */
using XMWCUI;

namespace Game.Events
{
    public sealed class XMWCWindow(XMWCData data, string? tab = null) : FlowerPathWindow(data, tab)
    {
        /// <summary>
        /// Fixed text, not read from the configuration: a change to the ticket kinds, the daily
        /// reset or the final clearing has to be repeated here by hand.
        /// </summary>
        protected override string Rules =>
            "1.完成每日任务，获得“任务点”和奖品，累积“任务点”获得梅花券。\n2.活动期间，每日任务会每天重置，累积活动点数也会每日重置。\n"
            + "3.消耗“梅花券”在奖励处打开“梅花奖”获得对应奖品。当打开礼盒则会结束本轮并刷新。\n"
            + "4.每次打开“梅花奖”将累计完成次数，当累积到一定数量可领取额外奖品。\n"
            + "5.兑换券分三种（兑换券A，兑换券B，特殊兑换券）可在兑换商店里进行兑换相应的物品。\n"
            + "6.活动结束会清空梅花券和所有兑换券，请及时兑换！";

        public override string TaskHint => "完成每日任务\n获得奖励和梅花券";

        protected override FlowerPathUI.FlowerPathPage MakePath() => XMWCLotteryNode.CreateInstance()!;
    }
}

namespace XMWCUI
{
    public sealed partial class XMWCLotteryNode : FlowerPathUI.FlowerPathPage;
}
