namespace Game.Core;

partial class UpdateTimeObject
{
    /// <summary>How many remaining times <see cref="fixTargetTime"/> has corrected.</summary>
    public int logErrorCount { get; private set; }

    /// <summary>Restarts the timer if the remaining time is longer than any period can be, at most twice.</summary>
    public void fixTargetTime()
    {
        if (logErrorCount > 1)
            return;

        var longest = type == UpdateTimeType.Day ? refreshDay * IC.OneDay + IC.OneHour : IC.OneWeek + IC.OneHour;
        if (remainTime <= longest)
            return;

        logErrorCount++;
        start(false);
    }
}
