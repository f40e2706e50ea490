/*
 * Runs a callback each frame; with timers switched off it is dropped silently.
 */
namespace Game.App;

partial class TimerManager
{
    public void AddUpdate(Action callback)
    {
        if (IsOn)
            UITimers.AddFrame(callback);
    }
}
