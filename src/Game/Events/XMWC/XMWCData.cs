/*
 * Supplies what sets the plum twigs apart from other flower paths: tickets, task points, texts,
 * and the lottery and pack objects that the Make methods create.
 */
namespace Game.Events;

/// <summary>The plum twigs. Their shop takes three kinds of ticket.</summary>
public sealed class XMWCData : FlowerPathData
{
    public override string module => EduModule.XMWC;

    public override string StatActName => "2026寻梅问春";

    public override int resourceType => Resource.XMWCMHTicket;

    /// <summary>
    /// Built once per object, so repeated reads return the same list.
    /// </summary>
    public override IReadOnlyList<int> ExchangeTickets { get; } =
        [Resource.XMWCAExTicket, Resource.XMWCBExTicket, Resource.XMWCSpecialExTicket];

    public override int TaskPoint => Resource.XMWCTaskPoint;

    public override bool EndsWithRun => false;

    public override string FarGiftQuestion => "是否花费{0}x{1}解锁沿途梅花奖，打开礼盒结束本轮？";

    protected override FlowerLotteryData MakeLottery() => new XMWCLotteryData();

    protected override EventPackData MakePacks() => new XMWCPackData();

    /// <summary>
    /// Milestone claims have no draw type. Any mode not named here falls through to the last case:
    /// the lottery's "singleMhj", for example, gives "pbaward".
    /// </summary>
    protected override string? DrawTypeOf(string mode) => mode switch
    {
        FlowerLotteryData.SingleExitGiftClaimMode => "gbaward",
        FlowerLotteryData.FarExitGiftClaimMode => "allaward",
        FlowerLotteryData.MilestoneClaimMode => null,
        _ => "pbaward",
    };
}
