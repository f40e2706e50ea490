namespace Game.Social;

/// <summary>The player's entry on the board of a live event, for one run.</summary>
public sealed partial class EventBoardEntry : BoardEntry<EventBoardConfig>
{
    /// <summary>When the run was found to be over, in server seconds.</summary>
    [Saved] public int tm { get; private set; }

    /// <summary>Copies an ended run. Equipment and text are left out, since nobody sees them any more.</summary>
    public void TakeOver(EventBoardEntry ended, int now)
    {
        (no, count, deadline, period) = (ended.no, ended.count, ended.deadline, ended.period);
        (tm, status) = (now, RankSelfDataStatus.NeedGetReward);
    }
}
