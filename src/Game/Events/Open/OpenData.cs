using Messages;

namespace Game.Events;

/// <summary>
/// Whether a time window is open now. The server tells the times; between its answers the window opens and closes by the clock.
/// </summary>
public sealed partial class OpenData : UnitSimpleData<OpenConfig>
{
    /// <summary>Raised each second in which the window neither opens nor closes.</summary>
    public event Action<OpenData>? updateEvent;

    public event Action<OpenData>? changeOpenAction;

    [Saved] public bool isOpen { get; private set; }

    [Saved("bt")] public int beginTime { get; private set; }

    /// <summary>The last second in which the window is open.</summary>
    [Saved("et")] public int endTime { get; private set; }

    [Saved("fet")] public int finalEndTime { get; private set; }

    /// <summary>The server's number of the last run.</summary>
    [Saved("p")] private int told { get; set; }

    /// <summary>How many more runs the player has counted than the server.</summary>
    [Saved("ahead")] private int ahead { get; set; }

    /// <summary>
    /// The server's last answer, with the period and the next opening time. The period is as <see cref="CountFor"/> has numbered it. Not saved: null
    /// until the first answer after a start.
    /// </summary>
    public OpenGetModel? model { get; private set; }

    public int remainTime => Until(endTime);

    public int finalRemainTime => Until(finalEndTime);

    /// <summary>Today's day of the run, from 1. Counted on the calendar: a day with a change of summer time is not 24 hours long.</summary>
    public int Day => DayOf(NTPManager.Instance.time);

    /// <summary>The number of days of the run.</summary>
    public int Days => DayOf(endTime - 1); // it ends in the first second of a day

    /// <summary>Whether it closes at midnight: what would begin anew or be renewed then, won't.</summary>
    public bool IsLastDay => isOpen && Day >= Days;

    /// <summary>The server's number of a run, for what names the run there.</summary>
    public int AtServer(int period) => period - ahead;

    /// <summary>
    /// Gives the run the player's own number. Each server counts from its own beginning: whoever joins another one in the middle of a run would
    /// lose what he has bought and reached in it.
    /// </summary>
    /// <param name="isOtherServer">Whether the last answer came from another one.</param>
    public void CountFor(OpenGetModel answer, bool isOtherServer)
    {
        if (answer.Period == 0)
            answer.BeginTime = beginTime; // this server has seen no run yet
        if (isOtherServer && told + ahead > 0)
        {
            var days = (int)Math.Round((answer.BeginTime - beginTime) / (double)IC.OneDay); // the servers' midnights may differ
            ahead += told - answer.Period + (days < 1 ? 0 : config.type == OpenConfigType.day ? days : 1);
        }

        told = answer.Period;
        answer.Period += ahead;
    }

    public void reloadByModel(OpenGetModel model)
    {
        this.model = model;
        (beginTime, endTime, finalEndTime) = (model.BeginTime, model.EndTime, model.FinalEndTime);
        changeIsOpen(model.IsOpen);
    }

    public void changeIsOpen(bool value)
    {
        if (value == isOpen)
            return;

        isOpen = value;
        changeOpenAction?.Invoke(this);
    }

    /// <returns>Whether the window has opened or closed.</returns>
    public bool updateByNtpTime(int now)
    {
        if (model == null)
            return false;

        var turns = isOpen ? endTime < now : beginTime < now && now <= endTime;
        if (turns)
            changeIsOpen(!isOpen);
        else
            updateEvent?.Invoke(this);
        return turns;
    }

    /// <summary>A run that has ended since the last game is over, also before the server has told so.</summary>
    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        isOpen &= NTPManager.Instance.time <= endTime;
    }

    private int DayOf(int time) => 1 + (DataTimeConvert.toLocalDateTime(time).Date - DataTimeConvert.toLocalDateTime(beginTime).Date).Days;

    private int Until(int time) => isOpen ? Math.Max(0, time - NTPManager.Instance.time) : 0;
}
