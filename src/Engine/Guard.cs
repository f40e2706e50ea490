namespace Engine;

/// <summary>Runs somebody's callback: what it throws is logged, and the caller goes on.</summary>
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

    /// <summary>For callbacks that run many times a second: nobody puts the words together unless they are needed.</summary>
    /// <param name="where">Such as "the end of", with the thing behind it.</param>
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
