/*
 * Describes the orchid event to the shared flower path logic: its tickets, its ranking board, its
 * rules at the end of a run and the names under which it reports statistics. The two factory
 * methods supply the event's own lottery and packs.
 */
namespace Game.Events;

/// <summary>The path of orchids. Its players are ranked, so the event closes completely when its run ends.</summary>
public sealed class YLXXData : FlowerPathData
{
    public override string module => EduModule.YLXX;

    public override string StatActName => "2026dodi";

    public override int resourceType => Resource.YLXXLHTicket;

    /// <summary>
    /// The order matters: StatExchange reports the payments by position, first the ordinary ticket,
    /// then the special one.
    /// </summary>
    public override IReadOnlyList<int> ExchangeTickets { get; } = [Resource.YLXXExTicket, Resource.YLXXSpecialExTicket];

    public override int TaskPoint => Resource.YLXXTaskPoint;

    public override bool CatchesUpDaily => true;

    public override bool EndsWithRun => true;

    public override string BoardKey => EducationData.ScoreRankBoardKeyYLXX;

    public override string FarGiftQuestion => "是否花费{0}x{1}解锁沿途兰花奖，打开礼盒结束本轮？";

    /// <summary>Reports an exchange, with what the player has paid of both exchange tickets.</summary>
    public override void StatExchange(ExchangeCellConfig cell, int times, IReadOnlyList<double> held)
    {
        // Reads three entries of held, so the caller must pass at least three.
        StatManager.gt_act_exchange(StatActName, cell.StatName, held[0], held[1], held[2], Paid(ExchangeTickets[0]), Paid(ExchangeTickets[1]));

        // Adds up the costs in this ticket, then multiplies by the number of exchanges: a cost of
        // 5 exchanged 3 times gives 15. A ticket that the cell does not ask for gives 0.
        double Paid(int ticket) => cell.costs.Where(cost => cost.rewardId == ticket).Sum(static cost => cost.count) * times;
    }

    public override (string? Text, string Kind) StatOf(TicketTaskStage stage) => ($"任务累计点{stage.id}", "accrtask");

    protected override FlowerLotteryData MakeLottery() => new YLXXLotteryData();

    protected override EventPackData MakePacks() => new YLXXPackData();

    /// <summary>
    /// Both ways of claiming an exit gift share one name; a mode without a name of its own gives
    /// null.
    /// </summary>
    protected override string? DrawTypeOf(string mode) => mode switch
    {
        FlowerLotteryData.SingleExitGiftClaimMode or FlowerLotteryData.FarExitGiftClaimMode => "gbaward",
        FlowerLotteryData.MilestoneClaimMode => "accraward",
        _ => null,
    };
}
