/*
 * Supplies the shared draw window with the sale's rules, task hint and board page, and marks each
 * shelf with its tier.
 */
using TicketUI;
using WYHDUI;

namespace Game.Events
{
    public sealed class WYHDWindow(WYHDData data, string? tab = null) : DrawBoardWindow(data, tab)
    {
        protected override string Rules =>
            "1.完成任务，获得抽奖券。活动期间，每日任务会每天重置。\n2.消耗抽奖券在抽奖处进行抽奖。奖品全部抽完则会刷新。\n"
            + "3.每轮抽完所有奖品，则累计完成1次，当累积到一定数量可领取额外奖品。\n4.各种兑换券需在兑换处进行兑换。\n"
            + "5.活动结束会清空抽奖券和所有兑换券，请及时兑换！";

        public override string TaskHint => "完成每日任务抽大奖!";

        protected override DrawBoardPage MakeBoard() => WYHDDrawNode.CreateInstance()!;
    }
}

namespace WYHDUI
{
    public sealed partial class WYHDDrawNode : DrawBoardPage;

    /// <summary>One shelf of the handcart, framed by the tier of its prize.</summary>
    public sealed partial class WYHDSlotNode : DrawSlot
    {
        public override void reload(IDrawBoard board, int slot)
        {
            base.reload(board, slot);
            // Tiers count from 1 and controller pages from 0, so tier 3 selects page 2. The tier
            // comes from the slot's config, so it stays the same when a new prize is dealt.
            level.SelectedIndex = ((WYHDDrawData)board).slotList[slot].config.level - 1;
        }
    }
}
