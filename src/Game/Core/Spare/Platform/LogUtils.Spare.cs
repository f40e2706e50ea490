namespace Game.Core;

partial class LogUtils
{
    public static void LogErrorFormat(string format, params object?[] args)
    {
        if (!EnvUtils.IsProduction())
            Engine.Log.Error(string.Format(format, args));
    }
}
