namespace Game.App;

/// <summary>Timers that one switch of the build turns off.</summary>
public sealed class TimerManager : SingletonData<TimerManager>
{
    private static bool IsOn => CommonConfig.DataHandlerCanUseTimer;

    /// <param name="repeat">0 for ever.</param>
    public void Add(float interval, int repeat, Action callback)
    {
        if (IsOn)
            UITimers.Add(interval, repeat, callback);
    }

    public void AddUpdate(Action callback)
    {
        if (IsOn)
            UITimers.AddFrame(callback);
    }

    public void Remove(Action callback)
    {
        if (IsOn)
            UITimers.Remove(callback);
    }

    protected override void OnInit() { }
}
