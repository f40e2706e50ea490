namespace Game.State;

/// <summary>Draws from the boards of events. All prizes are given and saved before anything is shown.</summary>
partial class EducationData
{
    /// <summary>Tickets were spent, or a milestone was reached or claimed.</summary>
    public event Action<IDrawEvent>? drawBoardEvent;

    /// <summary>Opens a number of random slots, for a ticket each.</summary>
    /// <returns>The rewards given, and the slots that they lay in; null without enough tickets or closed slots.</returns>
    public (SimpleRewardListConfig Given, List<int> Slots)? drawFromBoard(IDrawEvent data, int count)
    {
        var board = data.Board;
        var closed = board.Drawn.Index().Where(static slot => !slot.Item).Select(static slot => slot.Index).ToList();
        if (!data.IsClaimable || count < 1 || count > Math.Min(closed.Count, data.hdPoint))
            return null;

        closed.shuffle();
        var slots = closed.GetRange(0, count);
        SimpleRewardListConfig prizes = [.. slots.SelectMany(board.PrizeOf)];
        slots.ForEach(board.Open);
        costResource(data.resourceType, count);
        var given = GiveOfEvent(data, prizes);
        if (count == closed.Count)
            board.NextRound();
        data.StatDraw(prizes, TicketsOf(data));
        drawBoardEvent?.Invoke(data);
        return (given, slots);
    }

    /// <returns>The rewards given; null unless the milestone was due.</returns>
    public SimpleRewardListConfig? claimDrawMilestone(IDrawEvent data, IDrawMilestone milestone)
    {
        if (!data.IsClaimable || !milestone.claim())
            return null;

        var given = GiveOfEvent(data, milestone.reward);
        drawBoardEvent?.Invoke(data);
        return given;
    }

    public void skipDrawAnimation(IDrawEvent data, bool skips)
    {
        data.Board.skipAnimation = skips;
        addCacheData(data.module);
    }
}
