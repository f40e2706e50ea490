namespace Game.Meta;

/// <summary>
/// The progress of one task, counted by a rule of <see cref="Cal"/>. The owner handles new days, statuses and rewards.
/// </summary>
public sealed partial class CalObject
{
    /// <summary>The progress that the player sees.</summary>
    public double count { get; set; }

    /// <summary>The last reported amount (More, Equal), or the running amount of the day rules.</summary>
    public double count2 { get; set; }

    public double target { get; set; }

    /// <summary>The threshold that <see cref="count2"/> must meet for a step to count.</summary>
    public double index { get; set; }

    /// <summary>One of <see cref="Cal"/>.</summary>
    public int cal { get; set; }

    public void reload(double count, double target, double count2, double index, int cal) =>
        (this.count, this.target, this.count2, this.index, this.cal) = (count, target, count2, index, cal);

    /// <summary>Applies one report.</summary>
    public CalResult statCount(double cnt, double cnt2)
    {
        var stepped = false;
        switch (cal)
        {
            case Cal.Add or Cal.OneDay:
                count += cnt;
                break;
            case Cal.Max:
                count = Math.Max(count, cnt);
                break;
            case Cal.More or Cal.Equal:
                count2 = cnt;
                stepped = cal == Cal.More ? cnt >= index : cnt == index;
                count += stepped ? 1 : 0;
                break;
            case Cal.MoreDay or Cal.MoreThenRefresh:
                count2 += cnt2;
                stepped = count2 >= index;
                count += stepped ? cnt : 0;
                if (stepped && cal == Cal.MoreThenRefresh && count < target)
                    count2 = 0;
                break;
            case Cal.MoreDayAdd: // the owner adds the day to count when the next one begins
                count2 += cnt2;
                return count2 >= index ? CalResult.CompleteOnce : CalResult.Fail;
            default:
                return CalResult.Fail;
        }

        return count >= target ? CalResult.Complete : stepped ? CalResult.CompleteOnce : CalResult.Fail;
    }
}

/// <summary>The result of a report to a task.</summary>
public enum CalResult
{
    /// <summary>Nothing that listeners need to know.</summary>
    None = 0,

    /// <summary>No step was counted, and the target is not reached.</summary>
    Fail = 1,

    /// <summary>The target is reached. Repeated for every later report.</summary>
    Complete = 2,

    /// <summary>The threshold was met, but the target is not reached.</summary>
    CompleteOnce = 3,
}
