namespace Game.Core;

/// <summary>The game's log. Players' builds leave out timings and details of errors.</summary>
public static partial class LogUtils
{
    public static void Log(object? log) => Engine.Log.Info($"*************** game log {log}");

    public static void PropertyTestLog(string log)
    {
        if (!EnvUtils.IsProduction())
            Engine.Log.Info(log + ObjectConvert.toString((float)Time.SinceStart, null));
    }
}
