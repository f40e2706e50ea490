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
