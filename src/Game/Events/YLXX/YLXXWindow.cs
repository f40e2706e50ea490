/*
 * Builds the orchid event's window on the shared FlowerPathWindow, adding the rules, the task
 * hint, a ranking page and the event's own path page.
 */
using YLXXUI;

namespace Game.Events
{
    public sealed class YLXXWindow : FlowerPathWindow
    {
        /// <summary>
        /// The ranking page uses elements of the RankUI package, so it is requested before that
        /// page is made.
        /// </summary>
        public YLXXWindow(YLXXData data, string? tab = null) : base(data, tab) => AddPackages("RankUI");

        protected override string Rules =>
            "1.完成每日任务，获得“任务点”和奖品，累积“任务点”获得兰券。\n2.活动期间，每日任务会每天重置，累积活动点数也会每日重置。\n"
            + "3.消耗“兰券”在奖励处打开“兰花奖”获得对应奖品。当打开礼盒则会结束本轮并刷新。\n"
            + "4.每次打开“兰花奖”将累计完成次数，当累积到一定数量可领取额外奖品。\n5.兑换券可在兑换处的商店里进行兑换相应的物品。\n"
            + "6.活动结束会清空兰券和所有兑换券，请及时兑换！";

        public override string TaskHint => "完成每日任务\n获得奖励和兰券";

        /// <summary>
        /// Only the ranking page is made here; the base class decides about all other modules.
        /// </summary>
        protected override EventPage? MakePage(string module) =>
            module == HDModule.Rank ? YLXXRankNode.CreateInstance() : base.MakePage(module);

        protected override FlowerPathUI.FlowerPathPage MakePath() => YLXXLotteryNode.CreateInstance()!;
    }
}

namespace YLXXUI
{
    public sealed partial class YLXXLotteryNode : FlowerPathUI.FlowerPathPage;
}
