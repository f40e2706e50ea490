namespace Game.Core;

/// <summary>The game's log. Players' builds leave out timings and details of errors.</summary>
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
