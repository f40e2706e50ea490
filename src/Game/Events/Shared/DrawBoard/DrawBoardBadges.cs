namespace Game.Events;

/// <summary>Marks a board while there is a ticket for it, or a reward for emptied boards.</summary>
public sealed class DrawBoardBadges : BadgeWatcher
{
    protected override void Watch()
    {
        foreach (var data in educationData.LiveEvents.WithTickets.OfType<IDrawEvent>())
        {
            Badge(DrawBoardWindow.BadgeOf(data), under: data.redPointKey)
                .Dot(() => data.hdPoint > 0 || data.Board.Milestones.Any(static milestone => milestone.IsReady))
                .On(data, (it, rule) => it.changeCountAction += _ => rule.Check())
                .On(educationData, (it, rule) =>
                {
                    it.drawBoardEvent += _ => rule.Check();
                    it.EventRenewed += _ => rule.Check();
                });
        }
    }
}
