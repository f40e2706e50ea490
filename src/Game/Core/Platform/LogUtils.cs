namespace Game.Core;

/// <summary>The game's own lines in the log. Timings and details of faults stay out of the players' builds.</summary>
public static class LogUtils
{
    public static void Log(object? log) => Engine.Log.Info($"*************** game log {log}");

    public static void PropertyTestLog(string log)
    {
        if (!EnvUtils.IsProduction())
            Engine.Log.Info(log + ObjectConvert.toString((float)Time.SinceStart, null));
    }

    public static void LogErrorFormat(string format, params object?[] args)
    {
        if (!EnvUtils.IsProduction())
            Engine.Log.Error(string.Format(format, args));
    }
}
