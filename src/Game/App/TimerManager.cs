namespace Game.App;

/// <summary>Timers that can be disabled by a switch of the build.</summary>
public sealed partial class TimerManager : SingletonData<TimerManager>
{
    private static bool IsOn => CommonConfig.DataHandlerCanUseTimer;

    /// <param name="repeat">Number of calls; 0 for no end.</param>
    public void Add(float interval, int repeat, Action callback)
    {
        if (IsOn)
            UITimers.Add(interval, repeat, callback);
    }

    public void Remove(Action callback)
    {
        if (IsOn)
            UITimers.Remove(callback);
    }

    protected override void OnInit() { }
}
