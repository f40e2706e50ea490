using SummerHDUI;

namespace Game.Events
{
    public sealed class SummerHDWindow(SummerHDData data, string? tab = null) : DrawBoardWindow(data, tab)
    {
        protected override string Rules =>
            "1.完成任务，获得“竹叶符”。活动期间，每日任务会每天重置。\n2.消耗“竹叶符”在抽奖处打开“青竹宝匣”获得对应奖品。奖品全部抽完则会刷新。\n"
            + "3.抽完所有奖品为一轮，将累计完成次数加1，当累积到一定数量可领取额外奖品。\n4.兑换券可在兑换处进行兑换相应的物品。\n"
            + "5.活动结束会清空“竹叶符”和所有兑换券，请及时兑换！";

        public override string TaskHint => "做任务拿竹符\n抽宝匣出惊喜";

        protected override TicketUI.DrawBoardPage MakeBoard() => SummerHDDrawNode.CreateInstance()!;
    }

    public sealed class SummerHDEvents : EventFamily
    {
        public override IEnumerable<EventEntry> Events(EducationData hub) => hub.summerHDData is { } data
            ? [new EventEntry(data, tab => new SummerHDWindow(data, tab)) { HasSideButton = true }]
            : [];
    }
}

namespace SummerHDUI
{
    public sealed partial class SummerHDDrawNode : TicketUI.DrawBoardPage;

    public sealed partial class SummerHDDrawSlotNode : TicketUI.DrawSlot;
}
