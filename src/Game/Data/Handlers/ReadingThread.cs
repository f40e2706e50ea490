namespace Game.Data;

/// <summary>
/// Reads configuration on another thread while the start goes on. Modules are made for one thread at a time, so until everything that was begun here
/// has ended, they answer only that thread. Anybody else who asks one gets an exception.
/// </summary>
public static class ReadingThread
{
    private static Task last = Task.CompletedTask;
    private static int unfinished;

    [ThreadStatic]
    private static bool isThisOne;

    /// <summary>Call it on the main thread. Reads after what was begun before.</summary>
    public static Task<T> Run<T>(Func<T> read)
    {
        if (unfinished == 0)
            LanguageUtils.GetCurrentLanguage(); // texts ask for it, and only the main thread may save it
        Interlocked.Increment(ref unfinished);
        var reading = last.ContinueWith(
            _ => Read(read), CancellationToken.None, TaskContinuationOptions.RunContinuationsAsynchronously, TaskScheduler.Default);
        last = reading;
        return reading;
    }

    /// <summary>Every module calls it when somebody asks for it.</summary>
    internal static void CheckCaller(Type module)
    {
        if (unfinished > 0 && !isThisOne)
            throw new InvalidOperationException($"{module.Name} was asked for while another thread reads the configuration");
    }

    private static T Read<T>(Func<T> read)
    {
        isThisOne = true;
        try
        {
            return read();
        }
        finally
        {
            isThisOne = false;
            Interlocked.Decrement(ref unfinished);
        }
    }
}
