/*
 * Restarts the event for a given best stage, clearing the record of clicks before Begin runs.
 */
namespace Game.Events;

partial class HDData
{
    public void reset(int maxStage)
    {
        // Skipped if there is no current data; the clicks are cleared and Begin runs all the same.
        currData?.reset(maxStage);
        (isClick, clickTimes) = (false, []);
        Begin();
    }
}
