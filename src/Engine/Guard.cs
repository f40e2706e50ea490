namespace Engine;

/// <summary>Runs a callback. An exception is logged, and the caller goes on.</summary>
public static class Guard
{
    public static void Run(Action action, string where)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            Log.Error(exception, where);
        }
    }

    /// <summary>For callbacks that run many times a second: the text is only put together when an exception is logged.</summary>
    /// <param name="where">For example "the end of"; the log adds <paramref name="thing"/>.</param>
    public static void Run(Action action, string where, object thing)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            Log.Error(exception, $"{where} {thing}");
        }
    }

    public static void Run<T>(Action<T> action, T argument, string where)
    {
        try
        {
            action(argument);
        }
        catch (Exception exception)
        {
            Log.Error(exception, where);
        }
    }
}
