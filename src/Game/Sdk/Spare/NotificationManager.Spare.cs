/*
 * Clears the reminders in memory, then stores the empty set.
 */
namespace Game.Sdk;

partial class NotificationManager
{
    public void CancelAllNotifications()
    {
        lock (gate)
            reminders.Clear();
        Save();
    }
}
