/*
 * Shifts or restarts a buff's time, raising changeTimeEvent only after the change so that
 * listeners read the new value.
 */
namespace Game.Battle;

partial class UnitBuffObject
{
    public virtual void addTime(float t = 0)
    {
        curTime += t;
        changeTimeEvent?.Invoke();
    }

    public virtual void removeTime(float t = 0)
    {
        curTime -= t;
        changeTimeEvent?.Invoke();
    }

    public virtual void resetTime(float t = 0)
    {
        // Sets both times, whereas addTime and removeTime leave time as it is.
        curTime = time = t;
        changeTimeEvent?.Invoke();
    }
}
