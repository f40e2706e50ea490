namespace Game.Events;

/// <summary>The player's run of the event with the bamboo boxes. Tickets that are left can't be used in the next one.</summary>
public sealed class SummerHDData : TicketEventData<SummerHDConfig>, IDrawEvent, IRenewedEvent
{
    public SummerHDDrawData drawData { get; private set; } = null!;

    public EventRun Run { get; } = new();

    public IEnumerable<int> Tickets => [resourceType, .. ExchangeTickets];

    public IDrawBoard Board => drawData;

    public override int RunPeriod => Run.Period;

    public override IEnumerable<IGoal> Goals => [.. base.Goals, .. drawData.Milestones];

    public override string module => EduModule.SummerHD;

    public override string channel => RewardChannel.SummerHD;

    public override string redPointKey => RedPointKey.SummerHD;

    public override int resourceType => Resource.SummerHDDrawTicket;

    public override IReadOnlyList<int> ExchangeTickets { get; } = [Resource.SummerHDExTicket, Resource.SummerHDSpecialExTicket];

    public override string StatActName => module;

    public override void StatTaskClaim(string task, IReadOnlyList<double> held) =>
        StatManager.gt_summerhd_task_claim(task, held[0], held[1], held[2]);

    public void StatDraw(SimpleRewardListConfig prizes, IReadOnlyList<double> held) =>
        StatManager.gt_summerhd_draw(string.Concat(prizes.Select(static prize => LimitedCellConfig.NameOf(prize) + ", ")), held[0], held[1], held[2]);

    public override void StatExchange(ExchangeCellConfig cell, int times, IReadOnlyList<double> held) =>
        StatManager.gt_summerhd_exchange(
            cell.rewards.Select(LimitedCellConfig.NameOf).FirstOrDefault(), held[0], held[1], held[2],
            string.Concat(cell.costs.Select(cost =>
                $"花费{(cost.rewardId == Resource.SummerHDExTicket ? "兑换券" : "特殊兑换券")} : {cost.count * times}张, ")));

    public override void initialize()
    {
        base.initialize();
        drawData = new SummerHDDrawData();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["draw"] = drawData.toCacheData();
        Run.Save(cacheData);
        cacheData.setBool("isUnlock", isOpen);
        return base.toCacheData();
    }

    protected override EventExchangeData MakeExchange() => new SummerHDExchangeData();

    protected override EventPackData MakePacks() => new SummerHDPackData();

    protected override void Load(Dictionary<string, object?>? saved)
    {
        base.Load(saved);
        drawData.reloadData(saved.dictionaryValue("draw"), config.draw);
        Run.Load(saved);
    }
}
