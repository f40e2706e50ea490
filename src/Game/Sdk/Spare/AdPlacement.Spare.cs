/*
 * Tears a placement down by clearing its handlers and its Request timer; the test placement
 * removes its Finish timer first.
 */
namespace Game.Sdk;

partial class AdPlacement
{
    public virtual void OnDestroy()
    {
        (requestAdResultEvent, requestAdTimeoutEvent, playAdResultEvent) = (null, null, null);
        UITimers.Remove(Request);
        waitingForPlay = false;
    }
}

partial class AdTestPlacement
{
    public override void OnDestroy()
    {
        UITimers.Remove(Finish);
        base.OnDestroy();
    }
}
