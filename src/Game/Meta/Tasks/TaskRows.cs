namespace Game.Meta;

/// <summary>What the rows of all kinds of tasks show alike.</summary>
public static class TaskRows
{
    /// <summary>The page of a row's controller "status".</summary>
    public static string PageOf(TaskStatus status) => status switch
    {
        TaskStatus.Unlock => "unlock",
        TaskStatus.Complete => "complete",
        _ => "claimed",
    };

    /// <summary>Shows a count out of the number that is needed, and never more than that.</summary>
    public static void ShowProgress(this ProgressBar bar, double count, double needed) =>
        (bar.Max, bar.Value) = (needed, Math.Min(count, needed));
}
